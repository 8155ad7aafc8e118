// By default React Compiler moves a component's or hook's function to the top of the file if it needs none of their
// variables. Where a function makes the hook, that function's variables would be out of reach there.
const compiler = { environment: { enableFunctionOutlining: false } };

module.exports = { presets: [['babel-preset-expo', { 'react-compiler': compiler }]] };
