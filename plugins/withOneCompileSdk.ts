import { withProjectBuildGradle } from 'expo/config-plugins';
import type { ConfigPlugin } from 'expo/config-plugins';

const rule = `
// Some libraries compile against an older Android than their own dependencies allow, and a release refuses that.
allprojects { project ->
  project.pluginManager.withPlugin('com.android.library') {
    project.extensions.getByName('androidComponents').finalizeDsl({ library ->
      library.compileSdk = rootProject.ext.compileSdkVersion
    } as Action)
  }
}
`;

/** Has every library compiled against the project's own version of Android. */
const withOneCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, ({ modResults, ...rest }) => {
    if (modResults.language !== 'groovy') throw new Error('The build script is not written in Groovy.');
    return { ...rest, modResults: { ...modResults, contents: modResults.contents + rule } };
  });

export = withOneCompileSdk;
