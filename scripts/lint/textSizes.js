// A rule for the linter: texts follow the phone's text size, see src/ui/README.md.
const OWN_SIZE = /(?:^|\s)(?:text|leading)-\[\d/;
const SIZES = ['fontSize', 'lineHeight'];
const HOLDING_BACK = ['allowFontScaling', 'maxFontSizeMultiplier'];

const textSize = {
  create(context) {
    const report = (node, message) => context.report({ node, message });
    const checkClasses = (node, text) =>
      OWN_SIZE.test(text) && report(node, 'Take a size of src/global.css: this one never grows.');

    return {
      // Looks at every string, not only at `className`, so class lists kept in constants count as
      // well. `text-[13px]` is reported; `text-[#fff]` is not, as no digit follows the bracket.
      Literal: (node) => typeof node.value === 'string' && checkClasses(node, node.value),
      TemplateElement: (node) => checkClasses(node, node.value.raw),
      Property({ key, value }) {
        // `fontSize: 14` is reported; `14 * letterScale` passes, because a calculation has no
        // literal value of its own.
        if (SIZES.includes(key.name) && typeof value.value === 'number')
          report(value, 'Take a size of the theme, or multiply by its letterScale.');
      },
      JSXAttribute(node) {
        if (HOLDING_BACK.includes(node.name.name))
          report(node, 'The theme already holds back what is too large.');
      },
    };
  },
};

module.exports = { textSize };
