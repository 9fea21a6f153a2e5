// An oxlint plugin for the order of the folders in docs/architecture.md.
import { dirname, join, relative, resolve, sep } from 'node:path';

/** A folder imports only from its own line and those above it. */
const lines = [
  /^libs\/settings\//,
  /^libs\/platform\//,
  /^libs\/common\/(format|geo|records)\//,
  /^libs\/data-access\//,
  /^libs\/common\/(units|location)\//,
  /^libs\/ui\//,
  /^libs\/common\/app\//,
  /^libs\/map-view\//,
  /^src\/\w+\/model\//,
  /^src\/map\/state\//,
  /^src\/(?!map\/|app\/)\w+\//,
  /^src\/map\//,
  /^src\/app\//,
];
const lineOf = (path) => lines.findIndex((line) => line.test(`${path}/`));
const features = lineOf('src/account');

const root = resolve(import.meta.dirname, '..');
const posix = (path) => path.replaceAll(sep, '/');
const target = (name, file) =>
  name.startsWith('.')
    ? posix(join(dirname(file), name))
    : name.replace(/^@\//, 'src/').replace(/^@libs\//, 'libs/');

/** Why a file may not import a path; nothing if it may. */
const objection = (file, path, name) => {
  if (file.startsWith('src/') && name.startsWith('../')) return 'Outside its own folder src imports by @/…';
  const [area, feature, inside] = path.split('/');
  if (!['src', 'libs', 'local-backend'].includes(area)) return undefined;
  if (/^(scripts|testing)\//.test(file)) return undefined; // they run one against the other
  if ((area === 'local-backend') !== file.startsWith('local-backend/'))
    return 'The app and the local backend share only the schema.';
  if (lineOf(file) >= 0 && lineOf(path) > lineOf(file))
    return `${dirname(file)} may not import from ${dirname(path)}: see the order in scripts/folderOrder.mjs.`;
  if (lineOf(path) === features && inside && !file.startsWith(`src/${feature}/`))
    return `Import it from @/${feature}, the feature's one door.`;
  return undefined;
};

const order = {
  create(context) {
    const file = posix(relative(root, context.filename));
    const check = ({ source }) => {
      const name = source?.value;
      const message = typeof name === 'string' && objection(file, target(name, file), name);
      if (message) context.report({ node: source, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportAllDeclaration: check,
      ExportNamedDeclaration: check,
    };
  },
};

export default { meta: { name: 'folders' }, rules: { order } };
