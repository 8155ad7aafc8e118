// Stands in for what lets each shape of a drawing take presses (see metro.config.cjs). Put the drawing into a control.
export default () => {};
