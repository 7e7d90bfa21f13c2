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

const choices = (id: number, content: Wording, ...options: (Wording | Omit<Option, 'id'>)[]) =>
  question(
    id,
    AN_MULTIPLE,
    content,
    options.map((option) => ('en' in option ? { content: option } : option)),
  );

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

const other = {
  content: words('Something else', 'Điều khác', '其他'),
  placeholder_sub_answer: words('What is it?', 'Đó là điều gì?', '是什么？'),
};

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
  choices(
    712,
    words('What did you find helpful?', 'Điều gì hữu ích với bạn?', '哪些内容对您有帮助？'),
    words('The explanation of my results', 'Phần giải thích kết quả', '对结果的讲解'),
    words('The advice for everyday life', 'Lời khuyên cho cuộc sống hằng ngày', '日常生活建议'),
    words('The time for my questions', 'Thời gian dành cho câu hỏi của tôi', '提问的时间'),
    other,
  ),
  text(713, words('What could we do better?', 'Chúng tôi có thể làm gì tốt hơn?', '我们还可以如何改进？'), writeHere),
];

export const feedbackPrize = words(
  'A voucher for your next test is on its way to you.',
  'Voucher cho lần xét nghiệm tới đang được gửi đến bạn.',
  '下次检测的优惠券即将发送给您。',
);

export interface SampleGroup {
  label: Wording;
  questions: Question[];
  /** Asked only of whoever has chosen this option before. */
  after?: number;
}

/** Its answers decide which groups follow. */
const INITIAL = 2;

/** Before a consultation. */
export const preConsultationGroups = (): SampleGroup[] => [
  {
    label: words('Your consultation', 'Buổi tư vấn của bạn', '您的咨询'),
    questions: [
      {
        ...choices(
          721,
          words('What would you like to talk about?', 'Bạn muốn trao đổi về điều gì?', '您想咨询哪些内容？'),
          words('Illnesses in my family', 'Bệnh trong gia đình tôi', '家族疾病'),
          words('Food and exercise', 'Ăn uống và vận động', '饮食与运动'),
          words('My results in general', 'Kết quả của tôi nói chung', '我的整体结果'),
        ),
        type: INITIAL,
      },
    ],
  },
  {
    label: words('Your family’s health', 'Sức khỏe của gia đình bạn', '您家人的健康'),
    after: 72100,
    questions: [
      choices(
        731,
        words(
          'Has anybody in your family had one of these?',
          'Trong gia đình bạn có ai từng mắc bệnh nào sau đây?',
          '您的家人是否患过以下疾病？',
        ),
        {
          content: words('Cancer', 'Ung thư', '癌症'),
          depended_questions: [
            text(735, words('Who, and at which age?', 'Ai, và ở tuổi nào?', '是谁？几岁时确诊？'), writeHere),
          ],
        },
        words('Heart disease or a stroke', 'Bệnh tim hoặc đột quỵ', '心脏病或脑卒中'),
        words('Diabetes', 'Tiểu đường', '糖尿病'),
        other,
        words('None of these', 'Không có', '都没有'),
      ),
      text(
        732,
        words('Which medicines do you take?', 'Bạn đang dùng những loại thuốc nào?', '您正在服用哪些药物？'),
        words('Name and dose', 'Tên thuốc và liều dùng', '药名和剂量'),
      ),
    ],
  },
  {
    label: words('Your everyday life', 'Cuộc sống hằng ngày của bạn', '您的日常生活'),
    after: 72101,
    questions: [
      question(
        741,
        AN_SINGLE,
        words(
          'On how many days a week do you exercise?',
          'Bạn tập thể dục bao nhiêu ngày mỗi tuần?',
          '您每周运动几天？',
        ),
        Array.from({ length: 6 }, (_, days) => ({
          content: days < 5 ? String(days) : '5+',
          help_text: days === 0 ? words('Never', 'Không tập', '从不') : undefined,
        })),
      ),
      choices(
        742,
        words('What do you avoid eating?', 'Bạn tránh ăn gì?', '您避免吃哪些食物？'),
        words('Meat', 'Thịt', '肉类'),
        words('Milk', 'Sữa', '牛奶'),
        words('Gluten', 'Gluten', '麸质'),
        words('Nothing', 'Không kiêng gì', '没有'),
      ),
    ],
  },
  {
    label: words('Your questions', 'Câu hỏi của bạn', '您的问题'),
    questions: [
      {
        ...text(
          751,
          words('What would you like to ask?', 'Bạn muốn hỏi điều gì?', '您想问什么？'),
          words('Your questions to the counselor', 'Câu hỏi dành cho chuyên gia tư vấn', '您想问咨询师的问题'),
        ),
        is_required: true,
      },
    ],
  },
];
