import type { Motif } from './motifs';

interface Definition {
  motif: Motif;
  en: string;
  vi: string;
}

const define = (motif: Motif, en: string, vi: string): Definition => ({ motif, en, vi });

/** What each trait of the home page's list is, by its code. */
export const definitions: Readonly<Record<string, Definition>> = {
  Carb: define(
    'bread',
    'Carbohydrates are the body’s quickest source of energy. Your genes decide how fast sugar leaves the blood after a meal, and how much of it is stored.',
    'Chất bột đường là nguồn năng lượng nhanh nhất của cơ thể. Gen quyết định đường rời khỏi máu nhanh hay chậm sau bữa ăn và bao nhiêu được dự trữ.',
  ),
  Fat: define(
    'avocado',
    'Fat carries vitamins and keeps cells supple. Some people burn it readily, others store most of what they eat.',
    'Chất béo vận chuyển vitamin và giữ cho tế bào mềm dẻo. Có người đốt chất béo dễ dàng, có người lại dự trữ phần lớn.',
  ),
  Protein: define(
    'fish',
    'Protein builds muscle, skin and hormones. How long it keeps you full, and how well you use it, is partly inherited.',
    'Chất đạm xây dựng cơ bắp, da và hormone. Chất đạm giúp bạn no bao lâu và được sử dụng tốt đến đâu phần nào do di truyền.',
  ),
  VitA: define(
    'carrot',
    'Vitamin A keeps eyes, skin and defenses working. Some people turn the orange pigment of vegetables into it only slowly.',
    'Vitamin A giúp mắt, da và hệ miễn dịch hoạt động tốt. Có người chuyển sắc tố cam của rau củ thành vitamin A khá chậm.',
  ),
  VitB2: define(
    'milk',
    'Vitamin B2 helps to turn food into energy. Your genes influence how much of it your cells need.',
    'Vitamin B2 giúp chuyển thức ăn thành năng lượng. Gen ảnh hưởng đến lượng mà tế bào của bạn cần.',
  ),
  VitB6: define(
    'fish',
    'Vitamin B6 takes part in building blood and messengers of the nerves. Its level in the blood differs from person to person.',
    'Vitamin B6 tham gia tạo máu và các chất dẫn truyền thần kinh. Nồng độ trong máu khác nhau ở mỗi người.',
  ),
  VitB9: define(
    'leaf',
    'Folate is needed wherever new cells grow, above all before and during pregnancy. A common variant makes its use less efficient.',
    'Folate cần cho mọi nơi có tế bào mới, nhất là trước và trong thai kỳ. Một biến thể phổ biến làm việc sử dụng folate kém hiệu quả hơn.',
  ),
  VitB12: define(
    'meat',
    'Vitamin B12 protects nerves and forms red blood cells. Uptake from food depends on proteins that your genes describe.',
    'Vitamin B12 bảo vệ thần kinh và tạo hồng cầu. Việc hấp thu từ thức ăn phụ thuộc vào các protein do gen quy định.',
  ),
  VitC: define(
    'lemon',
    'Vitamin C protects cells and helps wounds to heal. The body can’t make it, and people differ in how quickly they use it up.',
    'Vitamin C bảo vệ tế bào và giúp vết thương mau lành. Cơ thể không tự tạo được, và mỗi người tiêu thụ nhanh chậm khác nhau.',
  ),
  VitD: define(
    'sun',
    'Vitamin D strengthens bones and defenses. It is made in the skin by sunlight; how much of it reaches the blood is partly inherited.',
    'Vitamin D giúp xương và hệ miễn dịch khỏe mạnh. Da tạo vitamin D nhờ ánh nắng; lượng vào máu phần nào do di truyền.',
  ),
  VitE: define(
    'nut',
    'Vitamin E guards the walls of cells. Its level depends on the food you eat and on how your body carries fat.',
    'Vitamin E bảo vệ màng tế bào. Nồng độ phụ thuộc vào thức ăn và cách cơ thể vận chuyển chất béo.',
  ),
  FADS: define(
    'cutlery',
    'Milk, alcohol, gluten and caffeine don’t agree with everybody. Several of these reactions can be read in the genes.',
    'Sữa, rượu bia, gluten và cafein không hợp với tất cả mọi người. Nhiều phản ứng trong số đó có thể đọc được từ gen.',
  ),
  Eating: define(
    'candy',
    'Emotional eating means reaching for food when stressed or sad rather than hungry. Messengers in the brain play a part in it.',
    'Ăn uống theo cảm xúc là tìm đến thức ăn khi căng thẳng hay buồn chứ không phải vì đói. Các chất dẫn truyền trong não có phần liên quan.',
  ),
  Detox: define(
    'recycling',
    'The liver makes harmful substances soluble so that they can leave the body. Its enzymes work at a different pace in each of us.',
    'Gan làm cho chất có hại hòa tan để cơ thể đào thải. Các enzyme này hoạt động với tốc độ khác nhau ở mỗi người.',
  ),
  WLD: define(
    'salad',
    'The same diet takes five kilos off one person and none off another. Genes explain part of the difference.',
    'Cùng một chế độ ăn có thể giúp người này giảm 5 kg nhưng người khác thì không. Gen giải thích một phần khác biệt đó.',
  ),
  Endurance: define(
    'run',
    'Endurance is the ability to keep going. It rests on the heart, the lungs and the kind of muscle fibers that you were born with.',
    'Sức bền là khả năng duy trì vận động lâu. Nó dựa vào tim, phổi và loại sợi cơ bẩm sinh của bạn.',
  ),
  Power: define(
    'bolt',
    'Power is strength in a short time, for a jump or a sprint. Fast muscle fibers make it possible.',
    'Sức mạnh bộc phát là lực trong thời gian ngắn, như khi bật nhảy hay chạy nước rút. Sợi cơ nhanh tạo nên điều đó.',
  ),
  Aerobic: define(
    'lungs',
    'Cardiorespiratory fitness tells how well heart and lungs supply the muscles. Training raises it, more in some people than in others.',
    'Sức khỏe tim phổi cho biết tim và phổi cung cấp oxy cho cơ tốt đến đâu. Luyện tập giúp cải thiện, nhưng mỗi người một khác.',
  ),
  Recover: define(
    'battery',
    'After effort the body repairs itself. How long that takes depends on inflammation, sleep and genes.',
    'Sau khi vận động, cơ thể tự phục hồi. Thời gian cần thiết phụ thuộc vào phản ứng viêm, giấc ngủ và gen.',
  ),
  Muscle: define(
    'barbell',
    'Muscle strength is the force that a muscle can produce. It grows with training, from a starting point that is inherited.',
    'Sức mạnh cơ bắp là lực mà cơ có thể tạo ra. Nó tăng theo luyện tập, từ một điểm khởi đầu do di truyền.',
  ),
  Benefits: define(
    'swimming',
    'Exercise lowers blood pressure, blood sugar and weight. Your genes tell which of these you gain most.',
    'Vận động giúp giảm huyết áp, đường huyết và cân nặng. Gen cho biết bạn hưởng lợi nhiều nhất ở điểm nào.',
  ),
  Injury: define(
    'bandage',
    'Tendons and ligaments are built from collagen. Some variants make them stiffer and easier to injure.',
    'Gân và dây chằng được tạo từ collagen. Một số biến thể khiến chúng cứng hơn và dễ chấn thương hơn.',
  ),
  Weight: define(
    'scale',
    'Appetite, the feeling of fullness and the use of energy all have an inherited share. Habits decide the rest.',
    'Cảm giác thèm ăn, cảm giác no và mức tiêu hao năng lượng đều có phần di truyền. Phần còn lại do thói quen quyết định.',
  ),
  Extraversion: define(
    'talk',
    'Extroverts draw energy from company, introverts from quiet. Neither is better.',
    'Người hướng ngoại lấy năng lượng từ những cuộc gặp gỡ, người hướng nội từ sự yên tĩnh. Không bên nào tốt hơn.',
  ),
  Conscientiousness: define(
    'checklist',
    'Conscientious people plan ahead and finish what they begin. Genes and experience both shape this.',
    'Người có tính kỷ luật biết lên kế hoạch và làm đến cùng. Cả gen và trải nghiệm sống đều có ảnh hưởng.',
  ),
  Neuroticism: define(
    'waves',
    'Some people feel worry and sadness more easily than others. Knowing it helps to look after yourself.',
    'Có người dễ lo lắng và buồn bã hơn người khác. Hiểu điều này giúp bạn chăm sóc bản thân tốt hơn.',
  ),
  Aggression: define(
    'flame',
    'How quickly anger rises, and how quickly it passes, depends in part on messengers in the brain.',
    'Cơn giận đến và đi nhanh hay chậm phần nào phụ thuộc vào các chất dẫn truyền trong não.',
  ),
  Risk: define(
    'parachute',
    'Some look for thrills, others for safety. The way the brain rewards novelty has an inherited part.',
    'Có người tìm cảm giác mạnh, có người tìm sự an toàn. Cách não bộ tưởng thưởng điều mới lạ có phần di truyền.',
  ),
  Stress: define(
    'yoga',
    'Under pressure some people think more clearly, others need a pause. One enzyme in the brain explains a part of the difference.',
    'Khi gặp áp lực, có người suy nghĩ sáng suốt hơn, có người cần nghỉ một chút. Một enzyme trong não giải thích một phần khác biệt đó.',
  ),
  IQ: define(
    'bulb',
    'Tests of intelligence measure reasoning, memory and speed. Thousands of variants add up, each with a tiny effect.',
    'Bài kiểm tra trí thông minh đo khả năng suy luận, trí nhớ và tốc độ. Hàng nghìn biến thể cộng lại, mỗi biến thể có ảnh hưởng rất nhỏ.',
  ),
  EQ: define(
    'empathy',
    'Emotional intelligence is the skill of reading feelings, your own and those of others. It can be learned at any age.',
    'Trí tuệ cảm xúc là khả năng nhận biết cảm xúc của mình và người khác. Có thể rèn luyện ở mọi lứa tuổi.',
  ),
  Education: define(
    'school',
    'How long people stay in education depends on family, school and chance, and in part on genes.',
    'Một người học bao lâu phụ thuộc vào gia đình, nhà trường, may mắn và một phần vào gen.',
  ),
  Cognitive: define(
    'brain',
    'Cognitive ability covers attention, memory and the solving of problems. Sleep and exercise keep it sharp.',
    'Khả năng nhận thức gồm sự chú ý, trí nhớ và giải quyết vấn đề. Ngủ đủ và vận động giúp duy trì sự nhạy bén.',
  ),
  Math: define(
    'maths',
    'A feeling for numbers shows early. Practice and good teaching matter more than any variant.',
    'Cảm nhận về con số bộc lộ từ sớm. Luyện tập và cách dạy tốt quan trọng hơn bất kỳ biến thể nào.',
  ),
  Language: define(
    'language',
    'Some people pick up sounds and grammar quickly. Genes that guide the growth of the brain take part in it.',
    'Có người học âm và ngữ pháp rất nhanh. Các gen điều khiển sự phát triển của não có phần liên quan.',
  ),
  Music: define(
    'music',
    'Rhythm and pitch come easily to some. An ear for music runs in families, and grows with playing together.',
    'Có người cảm nhịp và cao độ rất tự nhiên. Năng khiếu âm nhạc thường có tính gia đình và phát triển khi cùng nhau chơi nhạc.',
  ),
  Insomnia: define(
    'moon',
    'Trouble falling or staying asleep has many causes. An inner clock that runs late is one that can be inherited.',
    'Khó ngủ hoặc ngủ không sâu có nhiều nguyên nhân. Đồng hồ sinh học chạy muộn là một nguyên nhân có thể di truyền.',
  ),
  Belly: define(
    'tape',
    'Fat around the waist strains heart and liver more than fat elsewhere. Where the body stores it is partly inherited.',
    'Mỡ quanh eo gây áp lực cho tim và gan nhiều hơn mỡ ở nơi khác. Cơ thể trữ mỡ ở đâu phần nào do di truyền.',
  ),
  Caffeine: define(
    'coffee',
    'One enzyme in the liver breaks caffeine down. If yours is slow, an afternoon coffee still works at midnight.',
    'Một enzyme trong gan phân giải cafein. Nếu enzyme này chậm, tách cà phê buổi chiều vẫn còn tác dụng lúc nửa đêm.',
  ),
};

const intake = {
  TITLE_EN: '<p>How much you need each day, in milligrams</p>',
  TITLE_VN: '<p>Nhu cầu mỗi ngày, tính bằng miligam</p>',
  DATA: [
    { AGE: '1 - 3', MALE: '15', FEMALE: '15' },
    { AGE: '4 - 13', MALE: '25 - 45', FEMALE: '25 - 45' },
    { AGE: '14 - 18', MALE: '75', FEMALE: '65' },
    { AGE: '19+', MALE: '90', FEMALE: '75' },
    { AGE: 'Pregnancy', MALE: '-', FEMALE: '85' },
    { AGE: 'Lactation', MALE: '-', FEMALE: '120' },
  ],
};

const sources = {
  TITLE_EN: 'Where it is found',
  TITLE_VN: 'Có trong thực phẩm nào',
  LIST_CONTENT: [
    ['Guava', 'Ổi', '228 mg'],
    ['Red bell pepper', 'Ớt chuông đỏ', '128 mg'],
    ['Kiwi fruit', 'Quả kiwi', '93 mg'],
    ['Orange', 'Cam', '53 mg'],
  ].map(([en, vi, amount]) => ({ TITLE_EN: en, TITLE_VN: vi, CONTENT_EN: amount, CONTENT_VN: amount })),
  subTab: { CONTENT_EN: 'In 100 g of the raw food.', CONTENT_VN: 'Trong 100 g thực phẩm tươi.' },
};

/** A definition in the form that templates have. */
export const definitionTemplate = (code: string, { en, vi }: Definition) => ({
  LIST_CONTENT: [
    { CONTENT_EN: `<p>${en}</p>`, CONTENT_VN: `<p>${vi}</p>`, ...(code === 'VitC' && { TABLE_VITAMIN: sources }) },
  ],
  ...(code === 'VitC' && { TABLE_VITAMIN: intake }),
  REFERENCE_LINKS: 'Genetics Home Reference, https://medlineplus.gov/genetics/',
});
