/**
 * Icons as markup, without their root element: callers choose size and view box. `SvgIcon` does both.
 * Most lines come from the Tabler icons; their licence stands in pictures/icons.
 */
const WHITE = '#fff';
const BLACK = '#242424';
const INK = '#333';
const SLATE = '#555';
const DIM = '#707070';
const GREY = '#777';
const BLUE = '#5086f2';
const AMBER = '#f6b028';

const PERSON = 'M8 7a4 4 0 1 0 8 0a4 4 0 0 0 -8 0M6 21v-2a4 4 0 0 1 4 -4h4a4 4 0 0 1 4 4v2';
const NESTLING =
  'M0.9 11.6V1.5H2.8L7.2 8V1.5H9.3V11.6H7.3L3 5.4V11.6ZM14.6 11.7Q13.6 11.7 12.9 11.4Q12.2 11.1 11.8 10.6Q11.3 10 11.1 9.4Q10.9 8.7 10.9 8Q10.9 7.3 11.1 6.6Q11.3 6 11.7 5.4Q12.2 4.9 12.9 4.6Q13.6 4.3 14.5 4.3Q15.5 4.3 16.3 4.7Q17 5.1 17.5 6Q17.9 6.8 17.9 8V8.5H13Q13 9.2 13.4 9.7Q13.8 10.1 14.6 10.1Q15 10.1 15.3 10Q15.5 9.9 15.7 9.7Q15.8 9.5 15.9 9.4Q15.9 9.3 15.9 9.3H17.8Q17.8 9.3 17.8 9.5Q17.7 9.8 17.5 10.1Q17.3 10.5 17 10.9Q16.6 11.2 16 11.5Q15.4 11.7 14.6 11.7ZM13 7.3H15.9Q15.9 6.5 15.5 6.2Q15.1 5.8 14.5 5.8Q13.9 5.8 13.4 6.2Q13 6.6 13 7.3ZM22.4 11.7Q21.5 11.7 20.9 11.5Q20.3 11.2 20 10.9Q19.7 10.5 19.5 10.2Q19.3 9.8 19.3 9.6Q19.2 9.3 19.2 9.3H21.1Q21.1 9.3 21.2 9.5Q21.2 9.6 21.4 9.8Q21.5 9.9 21.8 10.1Q22 10.2 22.5 10.2Q23.1 10.2 23.3 10Q23.5 9.8 23.5 9.5Q23.5 9 22.7 8.9L21.7 8.7Q21.1 8.6 20.5 8.3Q20 8.1 19.7 7.6Q19.3 7.2 19.3 6.5Q19.3 5.9 19.7 5.4Q20 4.9 20.6 4.6Q21.3 4.3 22.2 4.3Q23 4.3 23.5 4.5Q24.1 4.7 24.4 5Q24.7 5.4 24.9 5.7Q25.1 6 25.1 6.3Q25.2 6.5 25.2 6.5H23.3Q23.3 6.5 23.2 6.3Q23.1 6.1 22.9 5.9Q22.6 5.8 22.1 5.8Q21.6 5.8 21.4 6Q21.2 6.2 21.2 6.4Q21.2 6.7 21.4 6.8Q21.7 6.9 22 7L23 7.2Q24 7.4 24.7 7.9Q25.4 8.4 25.4 9.4Q25.4 10.1 25 10.6Q24.7 11.1 24 11.4Q23.4 11.7 22.4 11.7ZM30 11.7Q29.2 11.7 28.7 11.5Q28.2 11.2 27.9 10.8Q27.7 10.5 27.6 10Q27.5 9.6 27.5 9.2V6H26.3V4.4H27.5V2.6H29.6V4.4H31.1V6H29.6V9.2Q29.6 9.6 29.8 9.9Q30.1 10.1 30.6 10.1Q30.9 10.1 31.1 10.1Q31.3 10 31.3 10V11.6Q31.3 11.6 30.9 11.7Q30.5 11.7 30 11.7ZM32.8 11.6V1.3H34.8V11.6ZM37.8 3.4Q37.2 3.4 36.9 3.1Q36.6 2.7 36.6 2.2Q36.6 1.7 36.9 1.4Q37.2 1 37.8 1Q38.3 1 38.7 1.4Q39 1.7 39 2.2Q39 2.7 38.7 3.1Q38.3 3.4 37.8 3.4ZM36.7 11.6V4.4H38.8V11.6ZM40.6 11.6V4.4H42.6V5.4H42.7Q42.8 5.2 43.1 4.9Q43.3 4.7 43.7 4.5Q44.1 4.3 44.7 4.3Q45.6 4.3 46.1 4.6Q46.6 5 46.9 5.6Q47.1 6.2 47.1 6.9V11.6H45.1V7.3Q45.1 6.7 44.8 6.4Q44.5 6 43.9 6Q43.4 6 43.2 6.2Q42.9 6.4 42.8 6.7Q42.6 7.1 42.6 7.5V11.6ZM52.4 14.5Q51.4 14.5 50.8 14.2Q50.1 14 49.7 13.6Q49.4 13.2 49.2 12.9Q49 12.5 49 12.3Q48.9 12 48.9 12H50.9Q50.9 12 51 12.1Q51 12.3 51.2 12.4Q51.3 12.6 51.6 12.7Q51.9 12.9 52.4 12.9Q53.2 12.9 53.6 12.4Q54 11.9 54 11.1V10.4H53.9Q53.8 10.6 53.5 10.9Q53.3 11.1 52.8 11.3Q52.4 11.5 51.8 11.5Q51 11.5 50.4 11.2Q49.8 10.9 49.4 10.3Q49 9.8 48.8 9.2Q48.6 8.5 48.6 7.9Q48.6 7.2 48.8 6.5Q49 5.9 49.4 5.4Q49.8 4.9 50.4 4.6Q51 4.3 51.8 4.3Q52.4 4.3 52.8 4.4Q53.3 4.6 53.5 4.9Q53.8 5.1 53.9 5.4H54V4.4H56.1V11.1Q56.1 12 55.7 12.8Q55.3 13.6 54.5 14Q53.7 14.5 52.4 14.5ZM52.4 9.8Q53 9.8 53.3 9.5Q53.7 9.3 53.9 8.8Q54.1 8.3 54.1 7.9Q54.1 7.4 53.9 6.9Q53.7 6.5 53.3 6.2Q53 5.9 52.4 5.9Q51.8 5.9 51.5 6.2Q51.1 6.5 50.9 6.9Q50.7 7.4 50.7 7.9Q50.7 8.3 50.9 8.8Q51.1 9.3 51.5 9.5Q51.8 9.8 52.4 9.8Z';

/** Lines of one weight, drawn on a grid of 24 and fitted to a square box. */
const line = (box: number, colour: string, path: string, fill = 'none') =>
  `<g transform="scale(${box / 24})" fill="${fill}" stroke="${colour}" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></g>`;

const face = (colour: string, mouth: string) =>
  line(20, colour, `M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M9 10v.01M15 10v.01${mouth}`, WHITE);

/** A plate with a pointer under its middle. */
const badge = (colour: string) =>
  `<path fill="${colour}" d="M4.5 0h66a4 4 0 0 1 4 4v12a4 4 0 0 1 -4 4h-29.5l-3.5 3l-3.5 -3h-29.5a4 4 0 0 1 -4 -4v-12a4 4 0 0 1 4 -4z"/>`;

export const Svgxmls = {
  icon_phone: line(
    35,
    DIM,
    'M6 5a2 2 0 0 1 2 -2h8a2 2 0 0 1 2 2v14a2 2 0 0 1 -2 2h-8a2 2 0 0 1 -2 -2zM11 5.5h2M10.5 18.5h3',
    WHITE,
  ),
  icon_windown: line(
    35,
    DIM,
    'M3 5a1 1 0 0 1 1 -1h16a1 1 0 0 1 1 1v10a1 1 0 0 1 -1 1h-16a1 1 0 0 1 -1 -1zM7 20h10M9 16v4M15 16v4',
    WHITE,
  ),
  icon_info: line(
    16,
    WHITE,
    'M3 12a9 9 0 1 0 18 0a9 9 0 0 0 -18 0M12 16v.01M12 13a2 2 0 0 0 .914 -3.782a1.98 1.98 0 0 0 -2.414 .483',
  ),
  icon_share: line(
    16,
    WHITE,
    'M3 12a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M15 6a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M15 18a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M8.7 10.7l6.6 -3.4M8.7 13.3l6.6 3.4',
  ),
  share_link: line(16, WHITE, 'M12 6h-6a2 2 0 0 0 -2 2v10a2 2 0 0 0 2 2h10a2 2 0 0 0 2 -2v-6M11 13l9 -9M15 4h5v5'),
  icon_info_black: line(
    16,
    INK,
    'M3 12a9 9 0 1 0 18 0a9 9 0 0 0 -18 0M12 16v.01M12 13a2 2 0 0 0 .914 -3.782a1.98 1.98 0 0 0 -2.414 .483',
  ),
  icon_detail: line(20, BLACK, 'M9 6l11 0M9 12l11 0M9 18l11 0M5 6l0 .01M5 12l0 .01M5 18l0 .01'),
  dao_your_profile: [
    '<rect width="34" height="34" fill="#eee"/>',
    `<g transform="translate(3 3)">${line(24, SLATE, PERSON)}</g>`,
    '<circle cx="24.5" cy="24" r="7" fill="#e3a600" stroke="#eee" stroke-width="1.5"/>',
    `<g transform="translate(18.5 18)">${line(12, WHITE, 'M16.7 8a3 3 0 0 0 -2.7 -2h-4a3 3 0 0 0 0 6h4a3 3 0 0 1 0 6h-4a3 3 0 0 1 -2.7 -2M12 3v3m0 12v3')}</g>`,
  ].join(''),
  dao_vc_profile: line(34, SLATE, PERSON),
  dao_kol_profile: line(27, SLATE, PERSON),
  dao_kol_profile_1: line(
    34,
    SLATE,
    'M8 7a4 4 0 1 0 8 0a4 4 0 0 0 -8 0M5 18a4 4 0 0 1 4 -4h6a4 4 0 0 1 4 4v1a2 2 0 0 1 -2 2h-10a2 2 0 0 1 -2 -2z',
  ),
  icon_arrow_down: line(25, WHITE, 'M10.5 3c4 4.5 4.5 11 2 18M7.5 16.5l4.8 4.7l5.2 -3.9'),
  icon_report: line(
    16,
    GREY,
    'M5 5a2 2 0 0 1 2 -2h10a2 2 0 0 1 2 2v14a2 2 0 0 1 -2 2h-10a2 2 0 0 1 -2 -2zM9 9h6M9 13h6',
    WHITE,
  ),
  icon_face_smile: face('#8bc34a', 'M9.5 14.5a3.5 3.5 0 0 0 5 0'),
  icon_face_neutral: face('#42acfc', 'M9.5 15h5'),
  icon_face_sad: face('#e05c5c', 'M9.5 15.5a3.5 3.5 0 0 1 5 0'),
  nestling_header: '<path fill="#ED3D7F" d="M0 0h375v84c-60 30 -125 32 -188 12s-129 -32 -187 0z"/>',
  icon_baby_face: [
    '<g fill="none" stroke="#fff" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round">',
    '<path d="M3 7.8a5 5 0 0 1 10 0a5 5 0 0 1 -10 0M3 6.6a1.3 1.3 0 0 0 0 2.5M13 6.6a1.3 1.3 0 0 1 0 2.5"/>',
    '<path d="M8 2.8c-.2 -1.9 2.3 -1.9 2 -.2M6.3 7.1v.01M9.7 7.1v.01M6.4 9.4a2.2 2.2 0 0 0 3.2 0"/></g>',
  ].join(''),
  data_point_green: badge('#36BF70'),
  data_point_blue: badge('#2561D0'),
  data_point_red: badge('#E4583A'),
  nestling: `<path fill="#E63F80" d="${NESTLING}"/>`,
  icon_avatar: [
    // Charts put their own colour in the place of this one
    '<circle cx="8.5" cy="8.5" r="8" fill="#E4583A"/>',
    '<circle cx="8.5" cy="6.3" r="2.5" fill="#fff"/>',
    '<path fill="#fff" d="M4 12.6c.6 -1.9 2.3 -2.9 4.5 -2.9s3.9 1 4.5 2.9a6.1 6.1 0 0 1 -9 0z"/>',
  ].join(''),
  icon_cart: line(
    24,
    INK,
    'M4 19a2 2 0 1 0 4 0a2 2 0 1 0 -4 0M15 19a2 2 0 1 0 4 0a2 2 0 1 0 -4 0M17 17h-11v-14h-2M6 5l14 1l-1 7h-13',
  ),
  icon_pencil: line(16, WHITE, 'M4 20h4l10.5 -10.5a2.828 2.828 0 1 0 -4 -4l-10.5 10.5v4M13.5 6.5l4 4'),
  icon_trash: line(
    16,
    WHITE,
    'M4 7l16 0M10 11l0 6M14 11l0 6M5 7l1 12a2 2 0 0 0 2 2h8a2 2 0 0 0 2 -2l1 -12M9 7v-3a1 1 0 0 1 1 -1h4a1 1 0 0 1 1 1v3',
  ),
  icon_more_line: line(
    16,
    GREY,
    'M4 12a1 1 0 1 0 2 0a1 1 0 1 0 -2 0M11 12a1 1 0 1 0 2 0a1 1 0 1 0 -2 0M18 12a1 1 0 1 0 2 0a1 1 0 1 0 -2 0',
  ),
  icon_headset: line(
    24,
    WHITE,
    'M4 14v-3a8 8 0 1 1 16 0v3M18 19c0 1.657 -2.686 3 -6 3M4 14a2 2 0 0 1 2 -2h1a2 2 0 0 1 2 2v3a2 2 0 0 1 -2 2h-1a2 2 0 0 1 -2 -2v-3M15 14a2 2 0 0 1 2 -2h1a2 2 0 0 1 2 2v3a2 2 0 0 1 -2 2h-1a2 2 0 0 1 -2 -2v-3',
  ),
  icon_messenger: [
    '<path fill="#0578ff" d="M18 3c-8.6 0 -15 6.2 -15 14.2c0 4.3 1.8 8 4.9 10.6v5.2l4.9 -2.7c1.6 .4 3.4 .7 5.2 .7c8.6 0 15 -6.2 15 -13.8s-6.4 -14.2 -15 -14.2z"/>',
    '<path fill="none" stroke="#fff" stroke-width="3.6" stroke-linecap="round" d="M11.5 17.2v.01M18 17.2v.01M24.5 17.2v.01"/>',
  ].join(''),
  icon_download: line(24, INK, 'M4 17v2a2 2 0 0 0 2 2h12a2 2 0 0 0 2 -2v-2M7 11l5 5l5 -5M12 4l0 12'),
  icon_light_bulb: line(
    24,
    AMBER,
    'M3 12h1m8 -9v1m8 8h1m-15.4 -6.4l.7 .7m12.1 -.7l-.7 .7M9 16a5 5 0 1 1 6 0a3.5 3.5 0 0 0 -1 3a2 2 0 0 1 -4 0a3.5 3.5 0 0 0 -1 -3M9.7 17l4.6 0',
  ),
  icon_check_mark: [
    '<circle cx="18.5" cy="18.5" r="18.5" fill="#27ae60"/>',
    `<g transform="translate(6.5 6.5)">${line(24, WHITE, 'M5 12l5 5l10 -10')}</g>`,
  ].join(''),
  star_line: line(
    14,
    WHITE,
    'M12 17.75l-6.172 3.245l1.179 -6.873l-5 -4.867l6.9 -1l3.086 -6.253l3.086 6.253l6.9 1l-5 4.867l1.179 6.873l-6.158 -3.245',
  ),
  star_line_black: line(
    14,
    BLACK,
    'M12 17.75l-6.172 3.245l1.179 -6.873l-5 -4.867l6.9 -1l3.086 -6.253l3.086 6.253l6.9 1l-5 4.867l1.179 6.873l-6.158 -3.245',
  ),
  icon_search: line(24, INK, 'M3 10a7 7 0 1 0 14 0a7 7 0 1 0 -14 0M21 21l-6 -6'),
  icon_gift: line(
    24,
    INK,
    'M3 9a1 1 0 0 1 1 -1h16a1 1 0 0 1 1 1v2a1 1 0 0 1 -1 1h-16a1 1 0 0 1 -1 -1l0 -2M12 8l0 13M19 12v7a2 2 0 0 1 -2 2h-10a2 2 0 0 1 -2 -2v-7M7.5 8a2.5 2.5 0 0 1 0 -5a4.8 8 0 0 1 4.5 5a4.8 8 0 0 1 4.5 -5a2.5 2.5 0 0 1 0 5',
  ),
  icon_discount: line(
    20,
    BLUE,
    'M9 15l6 -6M9 9.5a.5 .5 0 1 0 1 0a.5 .5 0 1 0 -1 0M14 14.5a.5 .5 0 1 0 1 0a.5 .5 0 1 0 -1 0M5 7.2a2.2 2.2 0 0 1 2.2 -2.2h1a2.2 2.2 0 0 0 1.55 -.64l.7 -.7a2.2 2.2 0 0 1 3.12 0l.7 .7a2.2 2.2 0 0 0 1.55 .64h1a2.2 2.2 0 0 1 2.2 2.2v1a2.2 2.2 0 0 0 .64 1.55l.7 .7a2.2 2.2 0 0 1 0 3.12l-.7 .7a2.2 2.2 0 0 0 -.64 1.55v1a2.2 2.2 0 0 1 -2.2 2.2h-1a2.2 2.2 0 0 0 -1.55 .64l-.7 .7a2.2 2.2 0 0 1 -3.12 0l-.7 -.7a2.2 2.2 0 0 0 -1.55 -.64h-1a2.2 2.2 0 0 1 -2.2 -2.2v-1a2.2 2.2 0 0 0 -.64 -1.55l-.7 -.7a2.2 2.2 0 0 1 0 -3.12l.7 -.7a2.2 2.2 0 0 0 .64 -1.55v-1',
  ),
  icon_sample_report: line(
    20,
    BLUE,
    'M9 5h-2a2 2 0 0 0 -2 2v12a2 2 0 0 0 2 2h10a2 2 0 0 0 2 -2v-12a2 2 0 0 0 -2 -2h-2M9 5a2 2 0 0 1 2 -2h2a2 2 0 0 1 2 2a2 2 0 0 1 -2 2h-2a2 2 0 0 1 -2 -2M9 17v-5M12 17v-1M15 17v-3',
  ),
  icon_book_open_2: line(
    25,
    BLUE,
    'M3 19a9 9 0 0 1 9 0a9 9 0 0 1 9 0M3 6a9 9 0 0 1 9 0a9 9 0 0 1 9 0M3 6l0 13M12 6l0 13M21 6l0 13',
  ),
  icon_quick_search: line(25, BLUE, 'M11 15a4 4 0 1 0 8 0a4 4 0 1 0 -8 0M18.5 18.5l2.5 2.5M4 6h16M4 12h4M4 18h4'),
  icon_question_circle: line(
    25,
    BLUE,
    'M3 12a9 9 0 1 0 18 0a9 9 0 0 0 -18 0M12 16v.01M12 13a2 2 0 0 0 .914 -3.782a1.98 1.98 0 0 0 -2.414 .483',
  ),
  icon_book_open: line(
    20,
    BLUE,
    'M3 19a9 9 0 0 1 9 0a9 9 0 0 1 9 0M3 6a9 9 0 0 1 9 0a9 9 0 0 1 9 0M3 6l0 13M12 6l0 13M21 6l0 13',
  ),
  icon_loudspeaker: line(
    20,
    BLUE,
    'M18 8a3 3 0 0 1 0 6M10 8v11a1 1 0 0 1 -1 1h-1a1 1 0 0 1 -1 -1v-5M12 8l4.524 -3.77a.9 .9 0 0 1 1.476 .692v12.156a.9 .9 0 0 1 -1.476 .692l-4.524 -3.77h-8a1 1 0 0 1 -1 -1v-4a1 1 0 0 1 1 -1h8',
  ),
  icon_withdraw_doru: line(
    20,
    BLUE,
    'M3 21l18 0M3 10l18 0M5 6l7 -3l7 3M4 10l0 11M20 10l0 11M8 14l0 3M12 14l0 3M16 14l0 3',
  ),
  icon_clock: line(12, GREY, 'M3 12a9 9 0 1 0 18 0a9 9 0 0 0 -18 0M12 7v5l3 3'),
  nestling_plus: [
    `<path fill="#E63F80" d="${NESTLING}"/>`,
    '<rect x="60.4" y="1.2" width="33.6" height="13.6" rx="4" fill="#E63F80"/>',
    '<path fill="#fff" d="M67 11.4V3.7H70.2Q71.1 3.7 71.8 4.1Q72.4 4.5 72.7 5Q73 5.6 73 6.3Q73 6.9 72.7 7.5Q72.4 8.1 71.8 8.5Q71.1 8.8 70.2 8.8H68.6V11.4ZM70.2 5.1H68.6V7.4H70.2Q70.6 7.4 70.9 7.3Q71.1 7.1 71.3 6.8Q71.4 6.6 71.4 6.3Q71.4 6 71.3 5.7Q71.1 5.4 70.9 5.3Q70.6 5.1 70.2 5.1ZM74.1 11.4V3.5H75.7V11.4ZM78.7 11.5Q78.1 11.5 77.7 11.3Q77.4 11 77.2 10.6Q77 10.2 77 9.6V5.9H78.5V9.3Q78.5 9.7 78.8 10Q79 10.2 79.4 10.2Q79.7 10.2 79.9 10Q80.1 9.9 80.2 9.6Q80.3 9.4 80.3 9.1V5.9H81.9V11.4H80.3V10.6H80.2Q80.1 10.9 79.7 11.2Q79.3 11.5 78.7 11.5ZM85.4 11.5Q84.7 11.5 84.3 11.3Q83.8 11.1 83.6 10.9Q83.3 10.6 83.2 10.3Q83 10 83 9.8Q83 9.7 83 9.7H84.4Q84.4 9.7 84.5 9.8Q84.5 9.9 84.6 10Q84.7 10.1 84.9 10.2Q85.1 10.3 85.5 10.3Q85.9 10.3 86.1 10.2Q86.2 10 86.2 9.8Q86.2 9.4 85.6 9.3L84.9 9.2Q84.4 9.1 84 8.9Q83.6 8.7 83.3 8.4Q83 8.1 83 7.5Q83 7 83.3 6.6Q83.6 6.2 84.1 6Q84.5 5.8 85.2 5.8Q85.8 5.8 86.3 6Q86.7 6.1 86.9 6.4Q87.2 6.6 87.3 6.9Q87.4 7.1 87.5 7.3Q87.5 7.5 87.5 7.5H86.1Q86.1 7.5 86 7.3Q86 7.2 85.8 7.1Q85.6 6.9 85.2 6.9Q84.8 6.9 84.6 7.1Q84.5 7.3 84.5 7.4Q84.5 7.6 84.7 7.7Q84.8 7.8 85.1 7.9L85.8 8.1Q86.6 8.2 87.1 8.6Q87.7 9 87.7 9.7Q87.7 10.2 87.4 10.6Q87.1 11 86.6 11.3Q86.1 11.5 85.4 11.5Z"/>',
  ].join(''),
  icon_user: line(12, GREY, PERSON),
} as const;

export type SvgIconName = keyof typeof Svgxmls;

/** Width and height of the box in which each icon is drawn. */
export const iconBoxes: Record<SvgIconName, readonly [number, number]> = {
  icon_phone: [35, 35],
  icon_windown: [35, 35],
  icon_info: [16, 16],
  icon_share: [16, 16],
  share_link: [16, 16],
  icon_info_black: [16, 16],
  icon_detail: [20, 20],
  dao_your_profile: [34, 34],
  dao_vc_profile: [34, 34],
  dao_kol_profile: [27, 27],
  dao_kol_profile_1: [34, 34],
  icon_arrow_down: [25, 25],
  icon_report: [16, 16],
  icon_face_smile: [20, 20],
  icon_face_neutral: [20, 20],
  icon_face_sad: [20, 20],
  nestling_header: [375, 120],
  icon_baby_face: [16, 14],
  data_point_green: [75, 23],
  data_point_blue: [75, 23],
  data_point_red: [75, 23],
  nestling: [57, 16],
  icon_avatar: [17, 17],
  icon_cart: [24, 24],
  icon_pencil: [16, 16],
  icon_trash: [16, 16],
  icon_more_line: [16, 16],
  icon_headset: [24, 24],
  icon_messenger: [36, 36],
  icon_download: [24, 24],
  icon_light_bulb: [24, 24],
  icon_check_mark: [37, 37],
  star_line: [14, 14],
  star_line_black: [14, 14],
  icon_search: [24, 24],
  icon_gift: [24, 24],
  icon_discount: [20, 20],
  icon_sample_report: [20, 20],
  icon_book_open_2: [25, 25],
  icon_quick_search: [25, 25],
  icon_question_circle: [25, 25],
  icon_book_open: [20, 20],
  icon_loudspeaker: [20, 20],
  icon_withdraw_doru: [20, 20],
  icon_clock: [12, 12],
  nestling_plus: [94, 16],
  icon_user: [12, 12],
};
