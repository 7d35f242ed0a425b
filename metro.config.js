const http = require('node:http');
const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Public settings are written into the code, so each set of them needs a cache of its own.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// A module runs when something of it is first used: what the first screen does not need takes no time at the start.
config.transformer.getTransformOptions = () =>
  Promise.resolve({ transform: { experimentalImportSupport: true, inlineRequires: true } });

// Before any late code comes what it shares with other late code.
config.transformer.asyncRequireModulePath = require.resolve('./platform/lateCode');

// Parts of libraries that a browser gets from us; HACKS.md tells why.
const replaced = [
  { from: /[\\/]restyle[\\/]/, name: /^react-native-web\/dist\/index$/, to: './platform/restyleParts.ts' },
  {
    from: /Animated[\\/]Animated\.js$/,
    name: /\/Animated(Flat|Section)List$/,
    to: './platform/animatedList.ts',
  },
  { from: /[\\/]react-native-web[\\/]/, name: /\/useElementLayout$/, to: './platform/elementLayout.js' },
];
// The benchmark builds pages of its own in place of the app.
const entry = process.env.APP_ENTRY;
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (entry && /^\.\/root\/index/.test(name)) return { type: 'sourceFile', filePath: path.resolve(entry) };
  const part =
    platform === 'web' &&
    replaced.find((one) => one.name.test(name) && one.from.test(context.originModulePath));
  return part
    ? { type: 'sourceFile', filePath: require.resolve(part.to) }
    : (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

// In development the app comes from Metro and everything else from the local operator: the proxy keeps them on one
// origin, as in the export, so neither CORS nor the same-origin iframe behaves differently.
const ofOperator =
  /^\/(api|oauth|operator|offer|top-up|widget|tarvik-(form|refund|reviews)|udogodnienia)([/?]|$)|^\/tarvik\?(.*&)?theme=/;
const port = Number(process.env.PORT ?? 8080);
// Metro listens to the whole network, the operator does not; what steers it is for this machine alone.
const isRefused = ({ url, socket }) =>
  !/^(::1|(::ffff:)?127\.)/.test(socket.remoteAddress) &&
  (!process.env.OPERATOR_HOST || /^\/operator\/(?!pages\/)/.test(url));
config.server.enhanceMiddleware = (middleware) => (request, response, next) => {
  if (!ofOperator.test(request.url)) return middleware(request, response, next);
  if (isRefused(request)) return response.writeHead(403).end();
  const { method, headers, url: path } = request;
  const forward = http.request({ port, method, path, headers }, (answer) => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  forward.on('error', () => response.writeHead(502).end());
  response.on('close', () => forward.destroy());
  request.pipe(forward);
};

module.exports = config;
