const { mkdirSync, writeFileSync } = require('node:fs');

const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const domains = ['root', 'file', 'database', 'sharedpref', 'external'];

/** A new phone starts afresh: it is another device to the operator, and secrets would not come along. */
const transfer = `<data-extraction-rules>
  <device-transfer>
${domains.map((domain) => `    <exclude domain="${domain}" />`).join('\n')}
  </device-transfer>
</data-extraction-rules>`;

const open = 'cleartextTrafficPermitted="true"';
const network = (rules) => `<network-security-config>${rules}</network-security-config>`;

/** Only the mobile network's own host is asked over plain HTTP; in development, Metro is too. */
const resources = (plainHttp) => [
  ['main', 'transfer_rules', transfer],
  [
    'main',
    'network_rules',
    network(
      plainHttp?.startsWith('http:')
        ? `<domain-config ${open}><domain>${new URL(plainHttp).hostname}</domain></domain-config>`
        : '',
    ),
  ],
  ...['debug', 'debugOptimized'].map((build) => [build, 'network_rules', network(`<base-config ${open} />`)]),
];

/** What the app may send in the clear, leave to another phone, and ask about other apps. */
module.exports = (app, { plainHttp }) => {
  const withResources = withDangerousMod(app, [
    'android',
    (config) => {
      for (const [build, name, xml] of resources(plainHttp)) {
        const folder = `${config.modRequest.platformProjectRoot}/app/src/${build}/res/xml`;
        mkdirSync(folder, { recursive: true });
        writeFileSync(`${folder}/${name}.xml`, `${xml}\n`);
      }
      return config;
    },
  ]);
  return withAndroidManifest(withResources, (config) => {
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults).$, {
      'android:networkSecurityConfig': '@xml/network_rules',
      'android:dataExtractionRules': '@xml/transfer_rules',
    });
    // Only an app that names the pay-TV provider's app here is told whether it is installed.
    config.modResults.manifest.queries[0].intent.push({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'ruvudoru' } }],
    });
    return config;
  });
};
