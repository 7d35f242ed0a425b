// The package's entry is an ES module, which Jest does not read untranslated; this is the same code in the older form.
module.exports = require('../../../node_modules/supercluster/dist/supercluster.js');
