// Replaces the module that makes every shape in a drawing pressable (see metro.config.cjs). To make a drawing
// pressable, put it into a button.
export default () => {};
