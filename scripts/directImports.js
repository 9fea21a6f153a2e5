// Metro bundles all that a package's index names. Of these packages a few functions are used, mostly by other
// packages, so their imports go straight to the files.
const graphqlFiles = {
  BREAK: 'language/visitor',
  Kind: 'language/kinds',
  OperationTypeNode: 'language/ast',
  getOperationAST: 'utilities/getOperationAST',
  isSelectionNode: 'language/predicates',
  parse: 'language/parser',
  print: 'language/printer',
  visit: 'language/visitor',
};

/** For a name that a package exports: its file and its name there. What isn't known stays with the index. */
const places = {
  graphql: (name) => graphqlFiles[name] && [`graphql/${graphqlFiles[name]}.mjs`, name],
  lodash: (name) => [`lodash/${name}`, 'default'],
  ramda: (name) => [`ramda/src/${name}`, 'default'],
};

/** A plugin for Babel. */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (!Object.hasOwn(places, source.value) || importKind === 'type') return;
      const values = specifiers.filter((specifier) => specifier.importKind !== 'type');
      const found = values.map(({ imported }) => imported && places[source.value](imported.name));
      if (!found.every(Boolean)) return;
      path.replaceWithMultiple(
        found.map(([file, name], index) =>
          types.importDeclaration(
            [types.importSpecifier(values[index].local, types.identifier(name))],
            types.stringLiteral(file),
          ),
        ),
      );
    },
  },
});
