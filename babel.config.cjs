// By default, React Compiler moves a function out of a component or hook to the top of the file if it uses none of
// their variables. If the hook itself is created by a function, the moved code could no longer access that function's
// variables.
const compiler = { environment: { enableFunctionOutlining: false } };

module.exports = { presets: [['babel-preset-expo', { 'react-compiler': compiler }]] };
