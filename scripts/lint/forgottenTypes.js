// A rule for the linter. The browser has types of these names too, so the compiler misses a
// forgotten import; `no-restricted-globals` sees only values.
const SHARED_NAMES = ['Event', 'Selection', 'Text', 'Document'];

const isDeclared = (name, scope) =>
  scope !== null && (scope.set.get(name)?.defs.length > 0 || isDeclared(name, scope.upper));

const forgottenType = {
  create(context) {
    function check(node) {
      if (node.type !== 'Identifier' || !SHARED_NAMES.includes(node.name)) return;
      if (isDeclared(node.name, context.sourceCode.getScope(node))) return;
      context.report({ node, message: `This is the browser's "${node.name}": import ours.` });
    }

    return {
      TSTypeReference: ({ typeName }) => check(typeName),
      TSInterfaceHeritage: ({ expression }) => check(expression),
    };
  },
};

module.exports = { forgottenType };
