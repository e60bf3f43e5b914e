import type { Picture } from "../../engine";
import { AGES, Level2006 } from "../../game/subLevelCode2/Level2006";
import { cheer, dance, garment, type HeadName, type Look, pulledDown, wig } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom, livingRoom, nursery, park, room, schoolYard, studio, weddingHall } from "../kit/places";
import { at, box, dark, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { doneBadge } from "../kit/ui";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";

type Worn = Look & { readonly head?: HeadName };
type Age = readonly [
	place: Picture,
	head: HeadName,
	base: Look,
	worn: readonly Worn[],
	says: readonly [no: string, yes: string],
];

const sheetOf = (color: string) =>
	picture(
		`paper ${color}`,
		70,
		90,
		() => box(0, 0, 70, 90, color, 6) + line("M14 24H56M14 42H56M14 60H40", "#b8a58a", 5),
	);
const sash = picture("sash", 150, 120, () => line("M10 10Q60 60 140 110", "#f0464d", 20));
const shuttlecock = picture(
	"shuttlecock",
	90,
	110,
	() =>
		[-26, 0, 26].map((turn) => at(45, 96, hang(icon("feather", 84), 22, -42), 1, turn - 26)).join("") +
		oval(45, 98, 26, 10, "#c98a2c") +
		oval(45, 94, 26, 10, "#ffcf4a"),
);
/** Under what she gets: legs as those clothes leave them, so that shoes and clothes can come in any order. */
const bare = { clothes: "frock", top: "white", shoes: "none" } as const;
/** Around her hair before she has done it. Not white, or she looks old. */
const towel = {
	hat: picture(
		"towel",
		216,
		150,
		() =>
			oval(108, 32, 50, 30, "#e57f9f") +
			shape("M8 146Q-2 62 46 38Q108 14 170 38Q218 62 208 146Q108 92 8 146z", "#ff9db8") +
			line("M30 112Q64 58 150 42M66 104Q112 70 188 62", "#e57f9f", 6),
	),
};
const earrings = pulledDown(
	picture("earrings", 200, 24, () => disc(12, 12, 10, "#ffc93d") + disc(188, 12, 10, "#ffc93d")),
	130,
);
const hairdo = (head: HeadName): Worn => ({ head, hat: undefined });
const white = { clothes: "tshirt", top: "white", shoes: "none" } as const;
const LIFE: readonly Age[] = [
	[
		nursery({ only: ["window"] }),
		"baby",
		{ ...bare, build: "small" },
		[
			{ clothes: "frock", top: "pink", pattern: "flowers" },
			{ head: "girl" },
			{ hat: icon("hibiscus", 90) },
			{ holds: icon("lipstick", 80) },
		],
		["这个太大啦，我还没长牙呢！", "三岁！这根棒棒糖怎么不甜？"],
	],
	[
		schoolYard(),
		"child",
		{ ...white, bottom: "blue", build: "small" },
		[
			{ clothes: "overalls", top: "yellow", bottom: "blue" },
			{ head: "girl" },
			{ shoes: "white" },
			{ holds: sheetOf("#ffffff") },
		],
		["老师说，小学生不能带这个！", "八岁！朗诵只忘了三句，还有两句。"],
	],
	[
		classroom({ only: ["board", "window"] }),
		"woman-wearing-turban",
		{ ...bare, ...towel },
		[
			{ clothes: "frock", top: "purple", trim: "gold" },
			hairdo("woman"),
			{ shoes: "red" },
			{ holds: sheetOf("#ffe9a0") },
		],
		["毕业典礼用不上这个！", "毕业啦！寒假作业是不是不用交了？"],
	],
	[
		weddingHall(),
		"woman-wearing-turban",
		{ ...bare, ...towel },
		[
			{ clothes: "gown", top: "white", trim: "gold" },
			hairdo("woman-curly-hair"),
			{ shoes: "pink" },
			{ holds: icon("party-popper", 100) },
		],
		["今天我结婚，别闹！", "结婚啦！高跟鞋明天就收起来。"],
	],
	[
		studio({ only: ["screen", "lights"] }),
		"woman",
		white,
		[
			{ clothes: "suit", top: "red" },
			{ head: "person", hat: earrings },
			{ shoes: "black" },
			{ holds: icon("microphone", 90) },
		],
		["马上直播了，拿这个像话吗？", "各位观众，下面播报：我饿了。"],
	],
	[
		livingRoom({ only: ["window", "sofa"] }),
		"woman-wearing-turban",
		{ ...white, ...towel },
		[
			{ clothes: "sporty", top: "orange" },
			{ head: "person-curly-hair", hat: earrings },
			{ shoes: "white" },
			{ holds: shuttlecock },
		],
		["当妈的人，哪有空弄这个！", "踢毽子我赢了，孩子哭着写作业。"],
	],
	[
		park({ without: ["bench"] }),
		"old-woman",
		white,
		[
			{ clothes: "tunic", top: "pink", pattern: "flowers" },
			{ wears: sash },
			{ shoes: "navy" },
			{ hat: icon("rosette", 110) },
		],
		["这是年轻人的，我穿过了！", "八十岁，领舞！谁说我老，先跟上。"],
	],
];
/** How she looked at each age, with all that she had. */
const album = LIFE.map(([, first, base, things], age) => {
	const { head = first, ...look }: Worn = Object.assign({}, base, ...things);
	return person(`then ${age + 1}`, head, look, { idle: dance() })
		.at([-320, -245, -170, -100, 115, 205, 305][age], age % 2 ? -90 : -150)
		.scaled(base.build ? 0.6 : 0.52);
});
const worn = new Map(
	LIFE.flatMap(([, , , things], age) => things.map((one, i) => [AGES[age][i] as string, one] as const)),
);
const shoe = (color: string, heel: number) =>
	picture(
		`shoe ${color} ${heel}`,
		92,
		92,
		() =>
			shape(`M10 ${40 - heel}Q34 ${48 - heel} 50 52Q82 56 84 74H10z`, color) +
			box(10, 70, 14, 6 + heel / 2, dark(color), 2),
	);
/** As it lies in the bar: what she will wear. */
const inBar: Record<string, Picture> = {
	帆布鞋: icon("running-shoe", 92),
	小皮鞋: icon("flat-shoe", 92),
	高跟鞋: icon("high-heeled-shoe", 92),
	黑鞋: icon("mans-shoe", 92),
	球鞋: icon("hiking-boot", 92),
	老年布鞋: shoe("#3f4f7a", 0),
};
const lookOf = (name: string): Picture => {
	const { clothes, head, hat, holds, wears } = worn.get(name) ?? {};
	if (clothes)
		return picture(`${name} in the bar`, 110, 100, () => hang(garment(worn.get(name) ?? {}), 55, 62, 0.5));
	if (head) return picture(`${name} in the bar`, 100, 100, () => hang(wig(head), 50, 20, 0.5));
	return inBar[name] ?? hat ?? holds ?? wears ?? icon("scroll", 92);
};

export default level(Level2006, () => ({
	row: {
		configId: 2006,
		levelName: "女孩一生",
		title: "从小到老，她该穿戴什么？\n把东西拖给她，滑动换年纪",
		time: 120,
		tipType: "E",
		lists: ["变身改造"],
	},
	...barScene(Level2006, {
		place: room(),
		things: [
			group(
				"places",
				LIFE.map(([place], i) => (i ? thing(`place${i + 1}`, place).hidden() : thing("place1", place))),
			),
			group("album", album).hidden(),
		],
		pages: LIFE.map(([, head, base], age) => [
			person(
				`${age + 1}`,
				head,
				base,
				{ idle2: cheer() },
				Object.fromEntries(AGES[age].map((name) => [name, worn.get(name) ?? {}])),
			)
				.at(0, -230)
				.scaled(base.build ? 1.5 : 1.25),
		]),
		beside: [thing("finish", doneBadge(220)).at(200, 300).hidden()],
		items: Object.fromEntries(AGES.flat().map((name) => [name, { look: lookOf(name) }])),
		voices: { 1: "baby", 2: "girl", 3: "girl", 4: "woman", 5: "woman", 6: "woman", 7: "oldWoman" },
		lines: Object.fromEntries(
			LIFE.flatMap(([, , , , [no, yes]], age) => [
				[age + 1, [`${age + 1}`, no]],
				[LIFE.length + age + 1, [`${age + 1}`, yes]],
			]),
		),
	}),
	hints: [
		"三岁臭美：头上开花，嘴巴也要红",
		"小学生上台朗诵：利落好跑，别忘了稿子",
		"毕业那天，想当一回长发公主",
		"新娘子：头发打着卷，走路哒哒响",
		"主持人：头发精神，衣服一本正经",
		"当了妈妈：要跑，要跳，还要踢",
		"老太太领舞：越红越好",
	],
}));
