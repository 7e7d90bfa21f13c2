/** The palette of all pictures. */
export const colour = {
  blue: '#5086f2',
  navy: '#193A76',
  deepBlue: '#2158C8',
  linkBlue: '#0578ff',
  skyBlue: '#299fff',
  lightBlue: '#7CA7F4',
  paleBlue: '#d9e8ff',
  mistBlue: '#E8F0FF',

  green: '#27ae60',
  freshGreen: '#31be7b',
  leafGreen: '#69BF58',
  paleGreen: '#E9F8E8',

  orange: '#fa9939',
  deepOrange: '#fa6e39',
  paleOrange: '#ffead6',

  red: '#fc1553',
  softRed: '#ED3D51',
  crimson: '#D31648',
  paleRed: '#FCDEE1',

  yellow: '#FECB2E',
  amber: '#F6B028',
  violet: '#9d37f4',
  pink: '#ED3D7F',

  ink: '#333333',
  grey: '#777777',
  midGrey: '#a8a8a8',
  white: '#ffffff',
} as const;
