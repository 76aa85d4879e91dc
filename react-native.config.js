const { loadEnvironment } = require('./scripts/lib/environment');
const { unlinkedPackages } = require('./scripts/lib/reportingServices');

module.exports = { dependencies: unlinkedPackages(loadEnvironment().values) };
