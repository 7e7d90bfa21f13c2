const { hasFirebase } = require('./scripts/firebase.js');

const packages = ['app', 'messaging', 'analytics'].map((name) => `@react-native-firebase/${name}`);
const nowhere = { platforms: { android: null, ios: null } };

// Without its key files Firebase would only make the app larger, and iPhones ask for frameworks that nothing uses
module.exports = { dependencies: hasFirebase ? {} : Object.fromEntries(packages.map((name) => [name, nowhere])) };
