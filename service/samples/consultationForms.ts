import type { FeedbackQuestion } from '../../src/core/content/records';
import { FeedbackAnswerType } from '../../src/foundation/constants/persons';
import { type Worded, type Wording, words } from '../words';

const { AN_SINGLE, AN_MULTIPLE, AN_FILL_TEXT } = FeedbackAnswerType;

type Question = Worded<FeedbackQuestion>;
type Option = NonNullable<Question['available_answers']>[number];

/** An option's id follows from its question's, so that answers stay readable in the request log. */
const question = (id: number, answer_type: number, content: Wording, options: Omit<Option, 'id'>[]): Question => ({
  id,
  content,
  answer_type,
  is_required: answer_type !== AN_FILL_TEXT,
  available_answers: options.map((option, index) => ({ id: id * 100 + index, ...option })),
  customer_answers: [],
});

const text = (id: number, content: Wording, placeholder: Wording) =>
  question(id, AN_FILL_TEXT, content, [{ placeholder }]);

const writeHere = words('Write here', 'Viết vào đây', '请在此填写');

/** From 0 to 10; whoever is not content is asked why. */
function scale(id: number, content: Wording, worst: Wording, best: Wording): Question {
  const reason = text(id + 50, words('What was missing?', 'Còn thiếu điều gì?', '缺少什么？'), writeHere);
  return question(
    id,
    AN_SINGLE,
    content,
    Array.from({ length: 11 }, (_, value) => ({
      content: String(value),
      help_text: value === 0 ? worst : value === 10 ? best : undefined,
      depended_questions: value < 7 ? [reason] : [],
    })),
  );
}

/** After a consultation. */
export const feedbackQuestions = (): Question[] => [
  scale(
    711,
    words(
      'How likely are you to recommend a consultation to your family and friends?',
      'Bạn có sẵn lòng giới thiệu buổi tư vấn cho gia đình và bạn bè không?',
      '您有多大可能向家人和朋友推荐咨询？',
    ),
    words('Not at all', 'Không hề', '完全不会'),
    words('Very likely', 'Rất sẵn lòng', '非常愿意'),
  ),
  question(712, AN_MULTIPLE, words('What did you find helpful?', 'Điều gì hữu ích với bạn?', '哪些内容对您有帮助？'), [
    { content: words('The explanation of my results', 'Phần giải thích kết quả', '对结果的讲解') },
    { content: words('The advice for everyday life', 'Lời khuyên cho cuộc sống hằng ngày', '日常生活建议') },
    { content: words('The time for my questions', 'Thời gian dành cho câu hỏi của tôi', '提问的时间') },
    {
      content: words('Something else', 'Điều khác', '其他'),
      placeholder_sub_answer: words('What is it?', 'Đó là điều gì?', '是什么？'),
    },
  ]),
  text(713, words('What could we do better?', 'Chúng tôi có thể làm gì tốt hơn?', '我们还可以如何改进？'), writeHere),
];

export const feedbackPrize = words(
  'A voucher for your next test is on its way to you.',
  'Voucher cho lần xét nghiệm tới đang được gửi đến bạn.',
  '下次检测的优惠券即将发送给您。',
);
