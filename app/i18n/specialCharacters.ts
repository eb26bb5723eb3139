/** Characters between the parts of a label. */
export const SpecialCharacters = {
  Circle: '•',
  VerticalLine: '|',
  Dash: '–',
  Space: ' ',
  Star: '\u066D',
  Slash: '\u2215',
  Plus: '+',
}

export const StringVariant = {
  Star: '*',
  Slash: '/',
  Dash: '-',
  Cross: 'x',
  Plus: '+',
}
