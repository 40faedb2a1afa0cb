import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withInfoPlist,
  type ConfigPlugin,
} from 'expo/config-plugins';

interface Props {
  host: string;
  /** Base64 texts of the SHA-256 hashes of its public keys. */
  keys: string[];
}

/** Debug builds load their code from the developer's computer by plain http. */
const folders = { main: false, debug: true, debugOptimized: true };

const rules = (
  { host, keys }: Props,
  allowsPlainHttp: boolean,
) => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="${allowsPlainHttp}" />
  <domain-config>
    <domain includeSubdomains="true">${host}</domain>
    <pin-set>
${keys.map((key) => `      <pin digest="SHA-256">${key}</pin>`).join('\n')}
    </pin-set>
  </domain-config>
</network-security-config>
`;

/**
 * Makes the phone itself refuse every connection to the host and its subdomains that shows another
 * key, whichever library opens it.
 */
const withPinnedKeys: ConfigPlugin<Props> = (config, props) => {
  // With an unreadable key, Android ends the app, and iPhones ignore the key.
  const wrong = props.keys.find((key) => !/^[A-Za-z\d+/]{43}=$/.test(key));
  if (wrong)
    throw new Error(`EXPO_PUBLIC_PUBLIC_KEY_HASH: "${wrong}" is no SHA-256 hash in Base64.`);

  config = withInfoPlist(config, (ios) => {
    ios.modResults.NSAppTransportSecurity = {
      ...Object(ios.modResults.NSAppTransportSecurity),
      NSPinnedDomains: {
        [props.host]: {
          NSIncludesSubdomains: true,
          NSPinnedLeafIdentities: props.keys.map((key) => ({ 'SPKI-SHA256-BASE64': key })),
        },
      },
    };
    return ios;
  });
  config = withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
    return android;
  });
  return withDangerousMod(config, [
    'android',
    (android) => {
      for (const [name, allowsPlainHttp] of Object.entries(folders)) {
        const folder = join(android.modRequest.platformProjectRoot, 'app/src', name, 'res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(join(folder, 'network_security_config.xml'), rules(props, allowsPlainHttp));
      }
      return android;
    },
  ]);
};

export default withPinnedKeys;
