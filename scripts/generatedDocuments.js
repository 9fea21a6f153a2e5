// A request's text is there for the code generator. The bundle gets the generated document in its place, or else it
// would hold each request twice.
const { readFileSync } = require('node:fs');

const registry = readFileSync(require.resolve('../libs/data-access/generated/gql.ts'), 'utf8');
const names = new Map(
  [...registry.matchAll(/^ {4}(".*"): types\.(\w+),$/gm)].map(([, text, name]) => [JSON.parse(text), name]),
);

/** A plugin for Babel. What the generator hasn't seen yet stays with `graphql`. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      const text = path.get('arguments.0');
      if (!path.get('callee').isIdentifier({ name: 'graphql' }) || !text.isTemplateLiteral()) return;
      const name = names.get(text.node.quasis[0].value.cooked);
      if (!name) return;
      const imported = path.scope.getBinding('graphql');
      path.replaceWith(template.expression.ast(`require('@libs/data-access/generated/graphql').${name}`));
      imported.dereference();
      // The registry has all texts, and stays out of the bundle with the last import.
      if (!imported.referenced) imported.path.parentPath.remove();
    },
  },
});
