export const Svgxmls = {};
