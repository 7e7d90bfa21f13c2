import type { FeedbackForm, FeedbackQuestion, PreConsultationSurvey } from '../../src/core/content/records';
import { FeedbackAnswerType } from '../../src/foundation/constants/persons';
import { type Worded, type Wording, words } from '../words';

const { AN_SINGLE, AN_MULTIPLE, AN_FILL_TEXT } = FeedbackAnswerType;

const question = (
  id: number,
  answer_type: number,
  content: Wording,
  answers: Wording[] = [],
): Worded<FeedbackQuestion> => ({
  id,
  content,
  answer_type,
  is_required: answer_type !== AN_FILL_TEXT,
  available_answers: answers.map((answer, index) => ({ id: id * 10 + index, content: answer })),
  customer_answers: [],
});

/** After a consultation. */
export const feedbackForm: Worded<FeedbackForm> = {
  has_done: false,
  prize_text: words(
    'Answer all questions and get a voucher.',
    'Trả lời hết các câu hỏi để nhận ưu đãi.',
    '回答全部问题即可获得优惠券。',
  ),
  results: [
    question(
      711,
      AN_SINGLE,
      words(
        'Did your counsellor answer your questions?',
        'Chuyên gia đã giải đáp thắc mắc của bạn chưa?',
        '咨询师解答了您的问题吗？',
      ),
      [words('All of them', 'Tất cả', '全部'), words('Some of them', 'Một phần', '部分'), words('No', 'Chưa', '没有')],
    ),
    question(
      712,
      AN_FILL_TEXT,
      words('What could we do better?', 'Chúng tôi có thể làm gì tốt hơn?', '我们还可以如何改进？'),
    ),
  ],
};

/** Before a consultation. */
export const preConsultationGroups: Worded<PreConsultationSurvey['groups']> = [
  {
    label: words('Your health', 'Sức khỏe của bạn', '您的健康'),
    is_answered: false,
    questions: [
      question(
        721,
        AN_MULTIPLE,
        words('What would you like to talk about?', 'Bạn muốn trao đổi về điều gì?', '您想咨询哪些内容？'),
        [
          words('My results', 'Kết quả của tôi', '我的结果'),
          words('My family', 'Gia đình tôi', '我的家人'),
          words('What to change', 'Những điều cần thay đổi', '需要做出的改变'),
        ],
      ),
    ],
  },
  {
    label: words('Your questions', 'Câu hỏi của bạn', '您的问题'),
    is_answered: false,
    questions: [
      question(
        722,
        AN_FILL_TEXT,
        words('What else should your counsellor know?', 'Chuyên gia cần biết thêm điều gì?', '咨询师还需要了解什么？'),
      ),
    ],
  },
];
