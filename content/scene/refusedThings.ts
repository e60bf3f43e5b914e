/** What is said of a kind of things that nobody has a use for. */
interface Kind {
	/** The names of their pictures. */
	readonly things: RegExp;
	/** By people who are offered one: true of anybody in any story, so about the thing, and not about how hungry or ill he is. */
	readonly people: readonly string[];
	/**
	 * By whoever is near when one is put somewhere: what came of it, which is nothing. It never says that another thing belongs
	 * there, or another place would be better: nobody knows.
	 */
	readonly places: readonly string[];
}

const KINDS: readonly Kind[] = [
	{
		things: /swaddled|^portrait baby/,
		people: ["我可不会带孩子！", "他认生，哭了怎么办？", "给我抱？我手抖。"],
		places: ["放那儿？哭了怎么办。"],
	},
	{
		things:
			/\b(coin|banknote|money|money-bag|gold|gem|gem-stone|ring$|credit-card|red-envelope|piggy|trophy|medal|award|receipt)\b/,
		people: ["谈钱多伤感情。", "塞我手里也没用。", "无功不受禄！", "先收起来，别让人看见。"],
		places: ["它不收钱。", "它没口袋。"],
	},
	{
		things:
			/\b(poo|wastebasket|socks?|cockroach|fly|mosquito|worm|microbe|bone|trash|garbage|rubbish|dirty|bin)\b/,
		people: ["咦——拿远点！", "你是来帮忙的，还是来整我的？", "你自己先闻闻！", "快放下，洗手去！"],
		places: ["放哪儿都有味儿……", "捏着鼻子看了，没反应。"],
	},
	{
		things: /\b(fire|candle|torch|diya-lamp|brazier|tinder|matches)$/,
		people: ["烫烫烫！拿远点！", "别把我点着了！", "眉毛！小心我的眉毛！"],
		places: ["点不着。", "熏黑了一点，没别的。"],
	},
	{
		things:
			/\b(scissors|knife|scalpel|tweezers|razor|needle|pin|pushpin|nailClippers|nailFile|chainsaw|axe|cactus|shard|dagger|blade)\b/,
		people: ["尖的那头，别冲着我！", "我怕扎，也怕剪！", "手别抖……先放下！"],
		places: ["剪不动，也扎不动。", "比划了半天，没反应。"],
	},
	{
		things:
			/\b(bomb|firecracker|fireworks|swords|bow-and-arrow|pistol|boomerang|gun|cannon|lance|whip|boxing-glove|baseballBat)\b/,
		people: ["放下！有话好好说！", "这东西离我远点！", "你这是帮忙，还是帮倒忙？", "别冲着我呀！"],
		places: ["它又不怕你。", "吓唬它？没反应。"],
	},
	{
		things:
			/\b(hammer|saw|wrench|screwdriver|^pick$|ladder|clamp|toolbox|nut|chains|hook|broom|mop|bucket|pail|brick|wood|plank|pole|pipe|rock|round stone|pliers|shovel|spade|rake|plunger|scraper|coil of rope|wire|cable|tape|magnet|nozzle|hose|tyre|^wheel|gear|fire-extinguisher)\b/,
		people: ["我手笨，别害我。", "这么一弄，更得修了！", "你看我像会用这个的吗？", "力气活？我腰不好。"],
		places: ["使了半天劲，没反应。", "敲敲打打，还是老样子。"],
	},
	{
		things: /\bcrutch\b/,
		people: ["还没到用它的年纪！", "我拄着它？显老！"],
		places: ["它又不走路。"],
	},
	{
		things: /\b(syringe|bandage|stethoscope|thermometer|drops|first aid)\b/,
		people: ["看病？先挂号！", "你有证吗，就给我看病？", "一看见它，我就头晕。"],
		places: ["它没病。", "治了半天，没反应。"],
	},
	{
		things: /\b(pill|test-tube)\b/,
		people: ["看着就苦，不要！", "是药三分毒，拿走！", "你有证吗，就给我看病？"],
		places: ["它没病。", "治了半天，没反应。"],
	},
	{
		things:
			/\b(beer|wine|sake|cocktail|tea|teapot|teacup|beverage|drink|milk|mate|droplet|juice|baby-bottle|(?<!lotion-|perfume )bottle|cup|coffee|flask|soda|water$|^glass.of|wine-glass|tumbler-glass)\b/,
		people: ["先干正事，再干杯。", "这杯你替我干了吧。", "喝了它，光想跑厕所。", "好喝，可不顶用。"],
		places: ["浇湿了一点，没别的。", "它又不渴。"],
	},
	{
		things:
			/\b(bread|cake|cupcake|shortcake|cookie|candy|lollipop|chocolate|doughnut|cream|pizza|hamburger|hot-dog|taco|sandwich|noodles|spaghetti|rice|sushi|dumpling|dango|egg|eggs|meat|poultry-leg|bacon|cheese|apple|banana|pear|peach|melon|watermelon|grapes|lemon|tangerine|strawberry|cherries|mango|pineapple|kiwi|tomato|potato|carrot|corn|cucumber|eggplant|broccoli|onion|garlic|ginger|pepper|mushroom|fungus|peanuts|chestnut|coconut|durian|pomegranate|fruit|honey|popcorn|fries|bowl|bowls|food|soup|pie|pancakes|waffle|pretzel|croissant|moon-cake|bento|oden|fondue|salad|butter|salt|beans|tofu|shrimp|lobster|oyster|sausages|chives|leafy-green|spinach|dough|custard|kelp|lolly|takeout-box)\b/,
		people: [
			"别馋我，说正事！",
			"香是香，可不顶用啊。",
			"这么香，准有诈！",
			"我闻一下……行了，拿走。",
			"你就知道吃！",
		],
		places: ["放那儿，招蚂蚁的。", "它又没嘴。"],
	},
	{
		things: /\b(quilt|blanket|towel|carpet|cushion|pillow|mattress|sheet(?! of)|curtain|cloth|mat)\b/,
		people: ["裹上它，我就成粽子了！", "往我身上铺？", "又软又香……不行，会睡着的。"],
		places: ["盖上了……又滑下来了。", "铺了铺，还是老样子。"],
	},
	{
		things: /\b(handkerchief|rag)\b/,
		people: ["我用袖子就行。", "擦了，然后呢？", "先擦擦你自己的汗吧。"],
		places: ["擦了擦，还是老样子。"],
	},
	{
		things:
			/\b(coat|dress|frock|shirt|t-shirt|jeans|shorts|briefs|bikini|swimsuit|kimono|sari|scarf|gloves|hat|cap|helmet|shoes?|slippers?|boot|sandal|skate|necktie|tie|vest|clothes|crown|handbag|purse|backpack|glasses|sunglasses|goggles|ribbon|uniform|suit|jacket|sweater|apron|belt|sash|stockings?|wig|toupee|veil|collar|tunic|headphone|mask|glass slipper|glass helmet)\b/,
		people: ["这尺码，是谁的？", "我穿这个？镜子都得笑。", "好看，可不是我的风格。", "我身上够热闹了。"],
		places: ["给它穿？扣不上。", "比了比，没地方套。"],
	},
	{
		things: /\b(flashlight|light-bulb|bulb|lantern|lampshade|chandelier)\b/,
		people: ["拿稳，别晃我眼睛！", "照我干嘛？我又没丢。", "我又不怕黑……不太怕。"],
		places: ["照了照，还是老样子。"],
	},
	{
		things: /\b(painting|picture|framed-picture|framed|photo|portrait|poster|family)\b/,
		people: ["画得真像……像谁来着？", "挂我身上？", "再好看，也不能当饭吃。"],
		places: ["挂不住，掉了。", "比了比，没地方挂。"],
	},
	{
		things: /\b(pen|pencil|crayon|paintbrush|chalk|eraser|ruler)\b/,
		people: ["写写画画，我不在行。", "又要写作业？不写！", "考试的时候再给我吧。"],
		places: ["比划了两下，没反应。"],
	},
	{
		things:
			/\b(books?|newspaper|scroll|memo|notebook|page|letter|envelope|clipboard|map|calendar|ledger|paper|card|ticket|tickets|label|notice|leaflet|report|invitation|application)\b/,
		people: ["字太多，看着困。", "看书能解决，我早解决了。", "识字，可不想识。", "写得真好……写的啥？"],
		places: ["它不识字。", "念给它听了，没反应。"],
	},
	{
		things:
			/\b(guitar|violin|(?<!oil-)drum|trumpet|saxophone|flute|accordion|banjo|maracas|microphone|piano|musical|horn|bell|wind-chime|megaphone|loudspeaker)\b/,
		people: ["我一出声，邻居就搬家。", "现在不是开演唱会的时候！", "五音不全，饶了我吧。"],
		places: ["响了一声，没反应。", "它没有耳朵。"],
	},
	{
		things: /\b(clock|alarm-clock|mantelpiece-clock|watch|hourglass-done|timer)\b/,
		people: ["别催，别催！", "几点了？我不想知道。", "时间给我？我也留不住。"],
		places: ["它不赶时间。", "嘀嗒，嘀嗒……没反应。"],
	},
	{
		things:
			/\b(phone|telephone|laptop|computer|tablet|camera|television|radio|keyboard|printer|video|joystick|pager|battery|plug|satellite|remote|router|microwave)\b/,
		people: ["高科技，玩不转。", "这个……怎么开机？", "先放下机器，看看我！"],
		places: ["插不上。", "没信号，没反应。"],
	},
	{
		things:
			/\b(lipstick|comb|hair-pick|hair dryer|soap|sponge|toothbrush|toothpaste|mirror|lotion|nail-polish|nailPolish|nail polish|perfume|shower|powder|compact|wax|foam|bath|bubbles)\b/,
		people: ["你是说我脏，还是说我丑？", "我天生丽质，不用。", "现在打扮给谁看？"],
		places: ["擦了擦，还是老样子。", "它不爱打扮。"],
	},
	{
		things:
			/\b(rose|tulip|bouquet|sunflower|hibiscus|blossom|flower|hyacinth|lotus|plant|herb|seedling|tree|leaf|clover|branch|twig|vine)\b/,
		people: ["阿嚏！花粉过敏！", "美是美，可不顶用。", "我养啥死啥，别害它。"],
		places: ["插不住，倒了。", "美是美了点，没别的。"],
	},
	{
		things:
			/\b(ball|balls|soccer-ball|basketball|baseball|softball|volleyball|football|tennis|ping-pong|shuttlecock|hockey|balloon|kite|yo-yo|teddy-bear|dolls|puzzle|game|dice|die|skateboard|sled|cards|hoop|skipping rope|dumbbell|ring-buoy|pinwheel|mahjong-red-dragon|yarn)\b/,
		people: ["现在不是玩的时候！", "想玩？先把正事办了。", "你几岁了？……我也想玩。"],
		places: ["它不想玩。", "弹了一下，没别的。"],
	},
	{
		things:
			/\b(dog|poodle|cat|mouse|rat|rabbit|chicken|rooster|duck|goose|pig|cow|sheep|ewe|goat|horse|donkey|deer|snake|frog|turtle|fish|blowfish|goldfish|shark|bird|parrot|blackbird|crow|dove|bat|crab|spider|butterfly|honeybee|bear|panda|monkey|kangaroo|giraffe|leopard|crocodile|badger|hedgehog|fox|wolf|snail|octopus|penguin|owl|hamster|chick)\b/,
		people: ["它看我的眼神不对。", "你问过它了吗？", "我俩不熟。", "它好像不想跟我走。"],
		places: ["它不肯待在那儿。", "它闻了闻，走开了。"],
	},
	{
		things:
			/\b(cloud|sun|moon|full-moon|crescent-moon|snowflake|snow|ice|wind-face|tornado|lightning|ringed-planet|mist)\b/,
		people: ["这个也能拿？你是神仙？", "我可接不住！", "老天爷的东西，我不敢收。"],
		places: ["换了天气，没换别的。"],
	},
	{
		things:
			/\b(bed|chair|seat|sofa|couch-and-lamp|wardrobe|door|window|bathtub|toilet|house|tent|treadmill|bicycle|automobile|airplane|helicopter|rocket|boat|canoe|shopping-cart|ferris-wheel|luggage|suitcase|crate|package)\b/,
		people: ["这么大，我往哪儿搁？", "我可搬不动！", "你是要给我搬家？"],
		places: ["挤不下。"],
	},
];

/** What people say to such a thing, or of it when it is put somewhere, if there is anything to say about its kind. */
export const kindLines = (thing: string, to: "people" | "places"): readonly string[] | undefined =>
	KINDS.find(({ things }) => things.test(thing))?.[to];
