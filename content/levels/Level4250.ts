import { Level4250 } from "../../game/subLevelCode4/Level4250";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	cry,
	dance,
	eat,
	fly,
	type HeadName,
	keeping,
	type Look,
	portrait,
	posing,
	rage,
	run,
	type Stance,
	shakeHead,
	shock,
	walk,
	wave,
	wholePerson,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { fading, glow } from "../kit/gradients";
import { hung, laid } from "../kit/handle";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	hang,
	line,
	markup,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { cloud, house, tree } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { animal, GROWN_UP, person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4250, () => {
	const framed = (who: HeadName, frame: string, ground: string) =>
		picture(
			`framed ${who}`,
			92,
			92,
			() =>
				box(6, 2, 80, 88, frame, 8) + box(14, 10, 64, 72, ground, 4) + at(15, 14, markup(portrait(who, 62))),
		);
	/** He hasn't washed up for some time. */
	const bowls = picture("dirty bowls", 92, 92, () =>
		times(4, (i) =>
			at(
				[14, 18, 10, 16][i] ?? 0,
				52 - i * 15,
				shape("M0 4H62Q60 30 44 34V38H18V34Q2 30 0 4z", i % 2 ? "#7fb4dd" : "#ffffff") +
					box(0, 2, 62, 5, i % 2 ? "#5a92c0" : "#c9d3dc", 2) +
					(i < 3 ? "" : oval(31, 4, 30, 7, "#a8663a")),
			),
		),
	);
	/** Who carries that doesn't mind the smell. */
	const garlands = picture(
		{ name: "string of garlic", held: hung() },
		70,
		150,
		() =>
			line("M35 4V130", "#8a6a3c", 8) + [122, 86, 50].map((y) => hang(icon("garlic", 56), 35, y)).join(""),
	);

	/** A fruit that looks back. */
	const fruit = picture(
		"fruit",
		92,
		92,
		() => shape("M46 16Q60 2 78 10Q66 26 46 20z", "#5cb85c") + at(10, 16, markup(wholePerson("baby", 72))),
	);

	/** Whoever swallows it can fly. */
	const elixir = picture("elixir", 104, 104, () =>
		[
			glow(52, 52, 52, 52, "#ffe27a", 0.9, 0.6),
			disc(52, 52, 37, "#f5b81e"),
			disc(52, 52, 31, "#ffd84d"),
			line("M41 35V53Q41 65 33 71M41 35H64V66Q64 71 57 69M50 43L54 48M30 54H74", "#b3261e", 6),
		].join(""),
	);

	/** It sits on his head and holds on. */
	const rider = picture({ name: "panda that sits on a head", held: laid(0.23) }, 190, 286, () =>
		[
			oval(95, 152, 56, 50, "#ffffff"),
			line("M52 132Q36 160 50 188M138 132Q154 160 140 188", "#3a3448", 26),
			oval(66, 194, 24, 15, "#3a3448"),
			oval(124, 194, 24, 15, "#3a3448"),
			hang(icon("panda", 128), 95, 66),
		].join(""),
	);

	/** The queue comes down from the mountain. */
	const PLACES: readonly { readonly at: readonly [x: number, y: number]; readonly size: number }[] = [
		{ at: [92, -376], size: 0.94 },
		{ at: [262, -226], size: 0.72 },
		{ at: [130, -70], size: 0.5 },
		{ at: [262, 92], size: 0.38 },
		{ at: [160, 150], size: 0.31 },
		{ at: [326, 214], size: 0.26 },
		{ at: [222, 262], size: 0.22 },
		{ at: [294, 306], size: 0.19 },
	];
	/** Wide where it is near, and narrow at the top. */
	const path = drawing("path down the mountain", 760, 1000, () =>
		[
			fading(
				[
					[0, "#a9d8a0"],
					[0.45, "#8fd08a"],
					[0.7, "#8fd08a", 0],
				],
				(fill) => shape("M0 470Q150 440 230 300Q320 90 480 60Q570 44 620 80Q710 130 760 270V800H0z", fill),
			),
			shape(
				"M468 62Q498 62 486 84Q440 108 470 122Q600 150 560 196Q500 236 400 250Q352 262 420 290Q560 340 540 400Q500 452 372 484Q330 506 420 550Q580 620 470 690Q366 756 330 840Q306 910 320 1000H40Q70 800 340 690Q400 640 320 590Q230 520 280 470Q330 428 432 384Q450 356 380 320Q290 270 340 230Q420 200 492 176Q500 158 440 136Q404 106 468 62z",
				"#f2e0b4",
			),
		].join(""),
	);
	const FRONT = PLACES[0];
	/** She has brought the ring herself. */
	const PROPOSES = keeping(
		posing(
			{ handL: [100, 196], handR: [22, 108], lean: 7, head: 8 },
			{
				face: "loving",
				watches: "up left",
				look: { holds: byHandle(icon("ring", 112), 0, 0.46), holdsIn: "left" },
			},
		),
		{ seat: "kneels", crouch: 50 },
	);
	/** She reaches for him over the one in front. */
	const PULLS = posing(
		{ handL: [150, 176], handR: [20, 118], lean: 9, head: 4 },
		{ face: "loving", watches: "left" },
	);
	/** Not another step! */
	const WARDS_OFF: Stance = { handL: [96, 176], handR: [104, 166], lean: 11, head: -5, legR: 16 };
	const bamboo = tree({ style: "bamboo", width: 130, height: 300 });
	const LADIES: readonly (readonly [HeadName, Look])[] = [
		["woman", { top: "red" }],
		["woman-blonde-hair", { top: "green" }],
		["woman-red-hair", { top: "sky" }],
		["woman-curly-hair", { top: "purple", holds: garlands }],
		["princess", { top: "pink" }],
		["woman-elf", { top: "mint" }],
		["woman-cook", { top: "white" }],
		["woman-artist", { top: "orange" }],
	];

	return {
		row: {
			configId: 4250,
			levelName: "隐士不想结婚",
			title: "八位姑娘来求婚，帮他一个个请走",
			time: 150,
			tipType: "E",
		},
		card: { at: [15, 10], width: 720 },
		...itemScene(Level4250, {
			place: mountain({ only: [] }),
			things: (acts) => [
				banner("招亲大会", 0, 680, "#2f7fb0"),
				thing("", path).at(136, -120),
				thing("yun", cloud({ width: 230, height: 110 })).at(-70, 430),
				// Where he lives with his panda.
				thing("", house({ width: 360, height: 360, style: "chinese" })).at(-178, -12),
				thing("zhuzi", bamboo).at(-315, -190),
				person(
					"nan",
					"man-beard",
					{ clothes: "robe", top: "grey", hat: rider },
					{
						...acts("nan"),
						idle: posing(WARDS_OFF, { face: "alarmed", watches: "right" }),
						answers: posing(WARDS_OFF, { face: "alarmed", watches: "right", talks: true }),
						idle4250_11: cry(),
						idle4250_12: shock(),
					},
					{ diaomao: { hat: undefined }, yifu: { clothes: "gown", top: "sky" } },
				).at(-204, -335),
				on("nan", area("panda", -249, 122, 130, 170)),
				// Whoever is the first speaks from here.
				area("nv", FRONT.at[0] - 34, FRONT.at[1] + GROWN_UP * FRONT.size - 40, 20, 20),
				LADIES.map(([head, look], i) =>
					person(
						`${i + 1}`,
						head,
						{ clothes: "gown", ...look },
						{
							...acts(""),
							leaves: run(),
							walks: walk(),
							idle4250_7: wave(),
							...(i > 2 ? {} : { idle: i ? PULLS : PROPOSES }),
							"has panda": adore({ thing: resized(rider, 0.7) }),
						},
					)
						.at(...PLACES[i].at)
						.scaled(PLACES[i].size),
				).reverse(),
				animal("niu", "ox", { size: 190 }).at(270, -392),
				thing("cao", icon("herb", 76)).at(172, -306).hidden(),
			],
			tray: { columns: 7, cell: 98 },
			onto: LADIES.map((_, i) => `${i + 1}`),
			speaker: "nv",
			items: {
				huaxiang: {
					look: framed("old-man", "#b5653f", "#fff3d6"),
					plays: shock(),
					hint: "老爷爷的画像给最前面的姑娘",
					says: "这老爷爷是谁？……是五十年后的你？",
				},
				renshengguo: {
					look: fruit,
					plays: shock(),
					hint: "娃娃果给最前面的姑娘，它爱哭",
					says: "这果子怎么会哭？还要换尿布？",
				},
				wan: {
					look: bowls,
					plays: rage(),
					hint: "一摞碗给最前面的姑娘，请她洗",
					says: "九百个碗？你一个人吃的？",
				},
				xiannv: {
					look: wholePerson("woman-fairy", 110),
					plays: shakeHead(),
					hint: "有翅膀的仙女给最前面的姑娘",
					says: "这位仙女是谁？……你的前女友？",
				},
				xiandan: {
					look: elixir,
					at: [-70, 200],
					plays: fly({ face: "happy" }),
					hint: "点一下天上的云，把掉下来的仙丹给最前面的姑娘",
					says: "我飞起来啦！谁还要嫁人！",
				},
				niu: {
					by: "tap",
					plays: adore(),
					hint: "点一下右下角的牛，它会陪聊",
					says: "这头牛眼睛真大！我陪它吃会儿草。",
				},
				luwei: {
					look: "poultry-leg",
					plays: eat(),
					hint: "鸡腿给最前面的姑娘",
					says: "真香！这鸡腿有男朋友吗？",
				},
				xiongmao: {
					look: resized(rider, 0.56),
					at: [-310, -180],
					plays: dance(),
					hint: "菜刀拖到左边的竹子，再把下来的熊猫给最前面的姑娘",
					says: "熊猫！你怎么不早说？它单身吗？",
				},
				yifu: {
					look: flat(icon("dress", 130), 64),
					held: icon("dress", 130),
					at: [-84, -340],
					onto: "nan",
					plays: dance(),
				},
				"yifu>panda": {},
				panda: { by: "tap" },
				zhuzi: { by: "tap" },
				dasuan: { look: "garlic", plays: adore() },
				yun: { by: "tap" },
				caidao: { look: "kitchen-knife", onto: "zhuzi" },
			},
			voices: { nv: "woman", nan: "man" },
			lines: {
				27: ["nan", "竹子没了，它改抱我了！让姑娘们看看！"],
				26: ["nan", "裙子？我穿上，她们更不走了！"],
				1: ["nan", "求婚的又排到山脚了！我只想和熊猫过日子……"],
				3: ["nan", "对，头发会少，呼噜会多。"],
				5: ["nan", "后院还有八十一个，正在长牙。"],
				7: ["nan", "今天早上的。中午的还没算。"],
				9: ["nan", "对，她飞走了，嫌我洗碗慢。"],
				12: ["nan", "它话少，比我会听。"],
				15: ["nan", "它只爱竹子，你可以排队。"],
				16: ["nan", "好看吗？……糟了，她们更喜欢了！"],
				17: ["nv", "大蒜！我就喜欢爱吃大蒜的！"],
				18: ["nan", "完了，这位赶不走了。"],
				20: ["nan", "别给我，给姑娘们看！"],
				21: ["nv", "别人穿过的？我才不要！"],
				22: ["nan", "别给！这几位姑娘，个个就好大蒜这口！"],
				23: ["nan", "把刀放下！那是劈后院柴火的！"],
				28: ["nan", "它抱得可紧了！……它只听竹子的。"],
				29: ["nan", "熊猫不穿裙子！它有毛！"],
				30: ["nan", "别拽！手可掰不断竹子！"],
				24: ["nan", "没用！来求婚的，个个爱吃蒜！"],
				25: ["nan", "就剩一位了……天上能掉下点什么就好了！"],
				19: ["nan", "清静了！……等等，我的熊猫呢？"],
			},
		}),
	};
});
