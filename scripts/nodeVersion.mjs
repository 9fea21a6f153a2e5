// The first import of every script: an old Node would stop at something less clear. Keep its syntax plain.
const wanted = [20, 19, 4];
const version = process.versions.node.split('.').map(Number);
const first = wanted.findIndex((part, index) => part !== version[index]);

if (first >= 0 && version[first] < wanted[first]) {
  console.error(
    `Node.js ${process.versions.node} is too old. Install ${wanted.join('.')} or newer: https://nodejs.org`,
  );
  process.exit(1);
}
