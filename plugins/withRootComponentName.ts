import { withMainActivity } from 'expo/config-plugins';
import type { ConfigPlugin } from 'expo/config-plugins';

const declaration = /(fun getMainComponentName\(\): String = )"\w+"/;

/** The generated Android project starts a root component named "main"; this makes it start ours. */
const withRootComponentName: ConfigPlugin<string> = (config, name) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    if (!declaration.test(modResults.contents)) throw new Error('MainActivity names no root component.');
    return {
      ...rest,
      modResults: { ...modResults, contents: modResults.contents.replace(declaration, `$1"${name}"`) },
    };
  });

export = withRootComponentName;
