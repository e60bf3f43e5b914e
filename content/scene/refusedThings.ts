/**
 * What people say who are offered a thing of some kind, by the names of its pictures: the first kind that fits counts. Each
 * line is true of everything that is of its kind, in any story and by anybody: it is about the thing, and not about how hungry
 * or ill he is, or what it could be good for. What has no line that is true of all of it is refused like any other thing.
 */
const KINDS: readonly (readonly [things: RegExp, ...lines: string[]])[] = [
	// They are called after something else.
	[
		/\b(bottle (cap|chandelier)|hot-water bottle|spray bottle|hanger|box for|clinking-glasses|nest|fish (bowl|tin)|foot cream|protein powder|pineapple leaves|thermometer gun|heat gun|speech-balloon|carousel-horse|spider-web|fur dog|duck feet|monkey hair|silent|with-slash|wilted|fallen-leaf|moai|pot as|paper eyes|memory card|card-file-box|bicycle pump|computer-mouse)\b/,
	],
	[/swaddled|^portrait baby|^baby-light/, "我可不会带孩子！", "他认生，哭了怎么办？", "给我抱？我手抖。"],
	[
		/^somebody$|^whole (wo)?man|^little monk|^(portrait )?(man|woman|boy|girl|person)-|^portrait (wo)?man/,
		"往我这儿带干嘛？",
		"别往我这儿送！",
		"我这儿没地方啦！",
	],
	[
		/\b(painting|picture|framed-picture|framed|photo|portrait|poster)\b/,
		"挂我身上？",
		"再好看，也不能当饭吃。",
		"看过了，还你。",
	],
	[
		/\b(pile-of-poo|wastebasket|bin|rubbish|garbage|cockroach|fly|mosquito|worm|microbe|spider|dirty|smelly|greasy|stinky|mouldy|hairball)\b/,
		"咦——拿远点！",
		"快放下，洗手去！",
	],
	[
		/\b(coin|banknote|money|money-bag|money-with-wings|credit-card|red-envelope|piggy)\b/,
		"谈钱多伤感情。",
		"无功不受禄！",
		"先收起来，别让人看见。",
	],
	[
		/^ring$|\b(golden ring|gem-stone|gold bar|bar of gold|trophy|medal|award)\b/,
		"无功不受禄！",
		"先收起来，别让人看见。",
	],
	[/^fire$|\b(candle|torch|diya-lamp|brazier|tinder|matches)$/, "别把我点着了！", "眉毛！小心我的眉毛！"],
	[
		/\b(scissors|knife|scalpel|tweezers|razor|needle|sewing-needle|pin|pushpin|safety-pin|nailClippers|nailFile|chainsaw|axe|cactus|shard|dagger|blade|fork-and-knife)\b/,
		"别过来，我怕疼！",
		"手别抖……先放下！",
	],
	[
		/\b(bomb|firecracker|fireworks|swords|bow-and-arrow|pistol|water-pistol|gun|cannon|lance|whip|boxing-glove|baseballBat)\b/,
		"放下！有话好好说！",
		"这东西离我远点！",
		"别冲着我呀！",
	],
	[
		/\b(hammer|saw|wrench|screwdriver|pick|ladder|clamp|toolbox|nut-and-bolt|chains|hook|broom|mop|bucket|pail|brick|plank|pole|pipe|rock|round stone|pliers|shovel|spade|rake|plunger|scraper|coil of rope|wire|cable|nozzle|hose|tyre|wheel|gear|fire-extinguisher)\b/,
		"我手笨，别害我。",
		"你看我像会用这个的吗？",
	],
	[/\bcrutch\b/, "我拄着它？显老！"],
	[
		/\b(syringe|adhesive-bandage|stethoscope|thermometer|eye drops|first aid|pill)\b/,
		"看病？先挂号！",
		"你有证吗，就给我看病？",
	],
	[
		/\b(hot-pepper|salt|garlic|ginger|ginger-root|onion|chives|oil|bottle of [油酱醋])(?!-drum)/,
		"你要腌了我？",
		"我又不是凉拌菜！",
	],
	[
		/\b(beer|beer-mug|wine-glass|sake|tropical-drink|tea|bubble-tea|teapot|beverage|hot-beverage|beverage-box|milk|glass-of-milk|bottle of (pop|soda)|bottle-with-popping-cork|cup-with-straw|cup of|(glass|glasses) of)\b/,
		"端稳，别洒我身上！",
		"喝了它，光想跑厕所。",
		"好喝，可不顶用。",
	],
	[
		/\b(bread|cake|cupcake|shortcake|cookie|candy|lollipop|chocolate|doughnut|ice-cream|ice cream|ice lolly|shaved-ice|pizza|hamburger|hot-dog|taco|sandwich|noodles|spaghetti|rice|rice-ball|sushi|dumpling|dango|egg|meat|meat-on-bone|poultry-leg|bacon|cheese|cheese-wedge|apple|banana|pear|peach|melon|watermelon|grapes|lemon|tangerine|strawberry|cherries|mango|pineapple|kiwi|tomato|potato|sweet-potato|carrot|corn|cucumber|eggplant|broccoli|mushroom|fungus|peanuts|chestnut|coconut|durian|pomegranate|fruit|honey|honey-pot|popcorn|fries|steaming-bowl|bowl-with-spoon|pot-of-food|pan-of-food|soup|pie|pancakes|waffle|pretzel|croissant|moon-cake|bento|oden|fondue|salad|green-salad|butter|beans|tofu|shrimp|fried-shrimp|lobster|oyster|sausages|leafy-green|spinach|custard|takeout-box)\b/,
		"别馋我，说正事！",
		"留着你自己吃！",
		"快端走，我怕长肉！",
	],
	[
		/\b(quilt|blanket|carpet|curtain|sheet of|white sheet)\b/,
		"裹上它，我就成粽子了！",
		"又厚又长……我会绊倒的。",
	],
	[/\b(handkerchief|rag|towel|roll-of-paper)\b/, "擦了，然后呢？", "先擦擦你自己的汗吧。"],
	[
		/\b(coat|dress|frock|shirt|t-shirt|running-shirt|jeans|shorts|briefs|bikini|swimsuit|kimono|sari|scarf|gloves|hat|cap|helmet|shoes?|slippers?|boot|sandal|skate|necktie|tie|vest|clothes|crown|handbag|purse|backpack|glasses|sunglasses|goggles|diving-mask|uniform|suit|jacket|sweater|apron|belt|sash|socks?|stockings?|wig|toupee|veil|tunic|headphone)\b/,
		"我身上够热闹了。",
		"这个配我？镜子都得笑。",
		"不是我的风格。",
	],
	[/\b(flashlight|lantern)\b/, "拿稳，别晃我眼睛！", "照我干嘛？我又没丢。"],
	[/\b(pen|fountain-pen|pencil|crayon|chalk|eraser|ruler)\b/, "写写画画，我不在行。", "又要写作业？不写！"],
	[
		/\b(books?|blue-book|open-book|closed-book|newspaper|memo|notebook|love-letter|page-facing-up|clipboard|ledger|exam paper|test paper|notice|leaflet|report|application)\b/,
		"字太多，看着困。",
		"识字，可不想识。",
	],
	[
		/\b(guitar|violin|(?<!oil-)drum|trumpet|saxophone|flute|accordion|banjo|maracas|microphone|piano|musical|horn|bell|wind-chime|megaphone|loudspeaker)\b/,
		"我一出声，邻居就搬家。",
		"现在不是开演唱会的时候！",
	],
	[
		/\b(clock|alarm-clock|mantelpiece-clock|watch|hourglass-done|timer)\b/,
		"别催，别催！",
		"几点了？我不想知道。",
		"时间给我？我也留不住。",
	],
	[
		/\b(phone|mobile-phone|telephone|laptop|desktop-computer|tablet|camera|video-camera|television|radio|keyboard|printer|video-game|joystick|pager|remote control|router|microwave|satellite-antenna)\b/,
		"高科技，玩不转。",
		"先放下机器，看看我！",
	],
	[
		/\b(lipstick|comb|hair-pick|hair dryer|soap|sponge|toothbrush|toothpaste|mirror|lotion|lotion-bottle|nail polish|nailPolish|perfume|shower|powder|compact|hair wax|shaving foam|bath|sheet mask)\b/,
		"你是说我脏，还是说我丑？",
		"我天生丽质，不用。",
	],
	[
		/\b(rose|tulip|bouquet|sunflower|hibiscus|blossom|flower|hyacinth|lotus|potted-plant|seedling)\b/,
		"阿嚏！……拿远点！",
		"我养啥死啥，别害它。",
	],
	[
		/\b(soccer-ball|basketball|baseball|softball|volleyball|football|tennis|ping-pong|shuttlecock|field-hockey|balloon|kite|yo-yo|teddy-bear|nesting-dolls|game-die|die|skateboard|hoop|skipping rope|pinwheel|mahjong-red-dragon|play balls)\b/,
		"现在不是玩的时候！",
		"你几岁了？……我也想玩。",
	],
	[
		/\b(dog|poodle|cat|black-cat|mouse|rat|rabbit|chicken|rooster|duck|goose|pig|cow|sheep|ewe|goat|horse|donkey|deer|snake|frog|turtle|blowfish|goldfish|tropical-fish|shark|bird|parrot|blackbird|crow|dove|bat|crab|butterfly|honeybee|bear|panda|monkey|kangaroo|giraffe|leopard|crocodile|badger|hedgehog|wolf|snail|octopus|penguin|owl|hamster|chick)\b/,
		"它看我的眼神不对。",
		"你问过它了吗？",
		"我俩不熟。",
	],
	[
		/\b(cloud|cloud-with-\w+|sun|sun-with-face|moon|full-moon|crescent-moon|wind-face|tornado|lightning|ringed-planet|mist)\b/,
		"这个也能拿？你是神仙？",
		"我可接不住！",
		"老天爷的东西，我不敢收。",
	],
	[/^ice$|\b(snowflake|snow)\b/, "冰手！拿走！"],
	[
		/\b(bed|chair|seat|sofa|couch-and-lamp|wardrobe|door|bathtub|toilet|house|tent|treadmill|bicycle|automobile|helicopter|rocket|boat|canoe|shopping-cart|ferris-wheel)\b/,
		"这么大，我往哪儿搁？",
		"我可搬不动！",
	],
];

/** What people say to such a thing, if there is anything to say about its kind. */
export function kindLines(thing: string): readonly string[] | undefined {
	const [, ...lines] = KINDS.find(([things]) => things.test(thing)) ?? [];
	return lines.length ? lines : undefined;
}
