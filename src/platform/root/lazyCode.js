// Fetches the code that `import()` asks for and, while developing, shows changes as they are saved. This stands
// in a file without types, since the package would have its sources checked by this project's rules.
import 'expo/src/async-require';
import 'expo/src/async-require/setup';
