import type { Picture } from "../../engine";
import { Level4107 } from "../../game/subLevelCode4";
import { breathe, type HeadName, type Look, type Motion, run, sulk, wave } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { weddingHall } from "../kit/places";
import { disc, hang, picture, line as stroke } from "../kit/shapes";
import { cover } from "../kit/thumbs";
import { dialogue, level } from "../level";
import { person } from "../scene/people";
import { bubble, items, mapScene } from "../scene/stage";
import { group, Thing, thing, unseen } from "../scene/thing";

const part = (name: string) => `4214_${name}`;

const SCALE = 0.63;
const HEIGHT = 420 * SCALE;
/** Where the middle of each one stands. */
const STAND = -116.777;
const HEAD = STAND + HEIGHT / 2 + 6;
/** The bubbles of the two who change places go along with them: they lie right above their heads. */
const NARROW = { width: 340 };

/** Somebody of the troupe, held by the middle; what she wears or has in her hand goes along with her. */
function member(name: string, head: HeadName, look: Look, idle: () => Motion = breathe): Thing {
	const body = person(`${name} body`, head, look, { idle });
	return new Thing(name).size(110, HEIGHT).holding(body.at(0, -HEIGHT / 2).scaled(SCALE));
}

/** The place of something that is missing: it can be touched, but its picture is off. */
const missing = (name: string, what: Picture) => unseen(part(name), what);

const item = (name: string, what: IconName) => thing(part(name), icon(what, 92));

const hair = picture("leg hair", 80, 30, () =>
	stroke([10, 19, 28, 48, 57, 66].map((x) => `M${x} 4l-7 8M${x} 16l-7 8`).join(""), "#5a3a22", 4),
);

/** What is left of yesterday's hot pot: a splash, and a pepper in it. */
const stain = picture(
	"stain",
	100,
	90,
	() =>
		[
			[50, 42, 22],
			[28, 34, 11],
			[72, 30, 10],
			[70, 56, 12],
			[34, 60, 10],
			[50, 72, 6],
			[10, 24, 5],
			[90, 66, 5],
			[88, 14, 4],
		]
			.map(([x, y, radius]) => disc(x, y, radius, "#c2501c"))
			.join("") + hang(icon("hot-pepper", 44), 50, 20),
);

const dress = { clothes: "frock", top: "rosy", bottom: "pink" } as const;

export default level(Level4107, () => ({
	row: {
		configId: 4107,
		levelName: "伴娘天团",
		title: "婚礼前，摆平10处不对劲",
		time: 120,
		tipType: "E",
	},
	thumb: cover("bouquet", { beside: "high-heeled-shoe" }),
	scene: mapScene({
		place: weddingHall({ without: ["tables"] }),
		things: [
			member("bn1", "man-bald", { ...dress, build: "fat" })
				.at(-308, STAND)
				.holding(
					thing(part("3_2"), hair).at(0, -104),
					missing("10_2", icon("ribbon", 100)).at(0, -20),
					thing("hand_bn1", stain).at(0, -24),
					missing("1_3", icon("womans-hat", 130)).at(0, 142),
				),
			new Thing("bn3")
				.size(110, HEIGHT)
				.at(-148, STAND)
				.holding(
					member(part("6_1"), "woman-red-hair", { clothes: "overalls", top: "grey", bottom: "brown" }),
					member(part("6_2"), "woman-red-hair", dress).hidden(),
					thing(part("5_1"), icon("folding-hand-fan", 136)).at(-6, 52),
					thing(part("5_2"), icon("folding-hand-fan", 70)).at(48, -50).hidden(),
				),
			new Thing("bn2")
				.size(110, HEIGHT)
				.at(14, STAND)
				.holding(
					member(part("8_1"), "woman-curly-hair", dress, sulk).holding(
						thing("upside down", icon("bouquet", 90)).at(0, -45).turned(180),
						new Thing("rect").size(104, 120).at(0, -36),
					),
					member(part("8_2"), "woman-curly-hair", dress)
						.holding(thing("bouquet", icon("bouquet", 90)).at(0, -30))
						.hidden(),
				),
			member("xn", "woman-with-veil", { clothes: "gown", top: "white", trim: "pink" }, wave)
				.at(195, STAND)
				.holding(
					thing(part("4_1"), icon("hiking-boot", 84)).at(0, -118),
					thing(part("4_3"), icon("high-heeled-shoe", 64)).at(0, -118).hidden(),
					missing("7_2", icon("hibiscus", 76)).at(0, 116),
				),
			member(part("9_1"), "woman-blonde-hair", dress, run).at(300, STAND),
			member(part("9_2"), "woman-blonde-hair", dress).at(305, STAND).hidden(),
			group(
				"party",
				thing("popper", icon("party-popper", 150)).at(-290, 170).mirrored(),
				thing("popper", icon("party-popper", 150)).at(290, 170),
			).hidden(),
			items(
				[
					item("1_1", "wrapped-gift").holding(thing(part("1_2"), icon("womans-hat", 130)).hidden()),
					item("3_1", "razor"),
					item("4_2", "high-heeled-shoe"),
					item("6_3", "dress"),
					item("7_1", "hibiscus"),
					item("10_1", "ribbon"),
				],
				{ columns: 6 },
			),
		],
		bubbles: ["bn1", "bn3", bubble("bn2", 14, HEAD, NARROW), bubble("xn", 195, HEAD, NARROW), "4214_9_2"],
	}),
	hints: [
		"左边的伴娘头顶太亮，送她一顶帽子",
		"新娘站错了位置，跟中间的伴娘换一换",
		"左边的伴娘腿毛好茂盛，刮一刮",
		"新娘穿着登山靴，换上高跟鞋",
		"扇子挡住了脸，往上一拨",
		"有位伴娘穿着工作服，给她礼服",
		"新娘头上少了一朵花",
		"花束拿倒了，往上一拨",
		"右边的伴娘停不下脚步，往左一拨",
		"左边的伴娘沾了一身火锅油，用蝴蝶结遮住",
	],
	speech: dialogue(
		{ bn1: "woman", bn2: "woman", bn3: "girl", xn: "woman", "4214_9_2": "girl" },
		["bn1", "戴上帽子，终于没人拿我当灯泡了！"],
		["xn", "借过借过，今天我才是主角！"],
		["bn1", "腿毛一刮，凉快了三度！"],
		["xn", "穿着登山靴，我差点爬山去了。"],
		["bn3", "扇子挪开了……怎么都看我？"],
		["bn3", "修完水管直接来的，别介意！"],
		["xn", "头上开花，蜜蜂都来随份子！"],
		["bn2", "难怪花一直瞪我，原来拿倒了。"],
		["4214_9_2", "对不起，我一紧张腿就自己跑！"],
		["bn1", "系上蝴蝶结，昨晚的火锅就不见了！"],
		["bn1", "我要的不是这个，再看看我！"],
		["bn2", "哼，不要！没看见我的花吗？"],
		["bn3", "这个不是给我的吧？"],
		["xn", "新娘不用这个啦！"],
		["4214_9_2", "别给我，我停不下来！"],
	),
}));
