// A rule for the linter: Android speaks only what changes inside a `Box`. A `Text` loses the
// attribute there, and a plain `View` may itself be left out.
const liveRegion = {
  create(context) {
    return {
      JSXOpeningElement({ name, attributes }) {
        const node = attributes.find((attribute) => attribute.name?.name === 'aria-live');
        if (node && name.name !== 'Box')
          context.report({
            node,
            message: 'Put it on a Box around this, or Android stays silent.',
          });
      },
    };
  },
};

module.exports = { liveRegion };
