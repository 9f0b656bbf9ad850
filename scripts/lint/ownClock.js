// A rule for the linter. The React Compiler keeps what a component has worked out, so one that asks
// the clock itself still shows yesterday's answer in the morning.
const COMPONENT_HOOK_SELECTOR = /^(use)?[A-Z]|Selector$/;
const MESSAGE =
  'The answer is kept while time goes by. Take it from kit/clock, or as an argument; for a press, ask in a plain function.';

const nameOf = ({ id, parent }) =>
  (id ?? (parent.type === 'VariableDeclarator' && parent.id))?.name;

/** As the module loads; while rendering; or as a parameter's default, which hides it from the caller. */
function isKept(node) {
  let isInFunction = false;
  for (let place = node; place.parent; place = place.parent) {
    const { parent } = place;
    if (!parent.type.includes('Function')) continue;
    // It renders nothing.
    if (parent.async) return false;
    if (parent.params.includes(place) || COMPONENT_HOOK_SELECTOR.test(nameOf(parent))) return true;
    isInFunction = true;
  }
  return !isInFunction;
}

const ownClock = {
  create(context) {
    const check = (node) => isKept(node) && context.report({ node, message: MESSAGE });
    const checkEmpty = (name) => (node) =>
      node.callee.name === name && node.arguments.length === 0 && check(node);

    return {
      NewExpression: checkEmpty('Date'),
      CallExpression: checkEmpty('dayjs'),
      // Also where it is only handed on, as to `useState`.
      MemberExpression: (node) =>
        node.object.name === 'Date' && node.property.name === 'now' && check(node),
    };
  },
};

module.exports = { ownClock };
