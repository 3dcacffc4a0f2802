/** The settings that are compiled into the code: with others a former build is no longer the right one. */
module.exports = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);
