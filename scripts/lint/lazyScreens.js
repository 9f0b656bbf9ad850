// A rule for the linter. A screen that a navigator names outside a function loads with the app.
const isInFunction = (node) =>
  Boolean(node) && (node.type.includes('Function') || isInFunction(node.parent));

const lazyScreen = {
  create: (context) => ({
    ImportDeclaration(declaration) {
      if (!declaration.source.value.startsWith('@/')) return;
      for (const { name, references } of context.sourceCode.getDeclaredVariables(declaration)) {
        if (!/^[A-Z]\w*Screen$/.test(name)) continue;
        for (const { identifier: node } of references) {
          if (!isInFunction(node)) {
            context.report({ node, message: `Load it when opened: lazyScreen(() => ${name}).` });
          }
        }
      }
    },
  }),
};

module.exports = { lazyScreen };
