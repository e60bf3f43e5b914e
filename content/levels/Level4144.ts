import { Level4144 } from "../../game/subLevelCode4/Level4144";
import {
	adore,
	ail,
	breathe,
	dance,
	drink,
	eat,
	greet,
	nod,
	portrait,
	posing,
	pulledDown,
	rage,
	shiver,
	shock,
	sulk,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { corridor } from "../kit/places";
import { at, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { carpet } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** His quilt, and who looks out of it. */
const wrapped = () =>
	shape(
		"M8 456Q10 300 46 222Q30 20 165 8Q300 20 284 222Q320 300 322 456q-20 18 -40 2t-40 2t-39 2t-38 0t-38 0t-39 -2t-40 -2t-40 -2z",
		"#7fb6e8",
	) +
	shape("M40 236Q165 276 290 236L303 310Q165 352 27 310z", "#ffe0a0") +
	shape(
		"M16 384Q165 428 314 384L322 456q-20 18 -40 2t-40 2t-39 2t-38 0t-38 0t-39 -2t-40 -2t-40 -2z",
		"#ffe0a0",
	) +
	line("M150 240Q128 330 122 448M196 240Q222 330 232 448M84 226Q62 320 58 440", "#5f98cf", 6) +
	`<path d="M40 236Q165 276 290 236M27 310Q165 352 303 310M16 384Q165 428 314 384" fill="none" stroke="#ffffff" stroke-width="4" stroke-dasharray="10 9" stroke-linecap="round"/>` +
	// He looks out, as far as he has to.
	// The edge of the cloth falls in folds round his face.
	times(14, (i) => {
		const turn = (i * Math.PI) / 7;
		return disc(165 + 92 * Math.cos(turn), 128 + 94 * Math.sin(turn), 27, i % 2 ? "#a5cff2" : "#93c1ea");
	}) +
	oval(165, 130, 92, 96, "#3d5f8c") +
	hang(portrait("man-beard", 196, { face: "cross" }), 165, 134) +
	shape("M60 168Q106 240 165 240Q224 240 270 168L288 246Q165 286 42 246z", "#7fb6e8") +
	line("M78 202Q116 238 165 238Q214 238 252 202", "#a5cff2", 7) +
	line("M165 240Q158 254 150 266M174 240Q184 252 188 266", "#5f98cf", 6);
/** His hands hold it shut below his chin. */
const fists = () =>
	oval(140, 238, 21, 17, "#f8c8a4") +
	oval(192, 238, 21, 17, "#f8c8a4") +
	line("M131 232v11M141 231v12M183 231v12M193 232v11", "#d99a78", 3);
/** He is under it, with a pillow tied over his ears. */
const quilt = picture(
	"quilt",
	390,
	520,
	() =>
		at(30, 50, wrapped()) +
		// A scarf holds the pillow down, and passes under his chin.
		line("M104 84Q76 190 112 244Q150 284 195 284Q240 284 278 244Q314 190 286 84", "#b92c3a", 17) +
		line("M104 84Q76 190 112 244Q150 284 195 284Q240 284 278 244Q314 190 286 84", "#e8505b", 11) +
		at(30, 50, fists()) +
		shape(
			"M36 118Q48 84 38 44Q76 34 108 16Q150 2 195 2T282 16Q314 34 352 44Q342 84 354 118Q322 102 290 104Q250 94 195 94T100 104Q68 102 36 118z",
			"#b9c6e0",
		) +
		shape(
			"M42 108Q53 80 44 48Q78 36 110 20Q150 6 195 6T280 20Q312 36 346 48Q337 80 348 108Q320 94 290 96Q250 86 195 86T100 96Q70 94 42 108z",
			"#ffffff",
		) +
		line(
			"M52 56Q70 60 84 54M52 100Q62 84 78 80M338 56Q320 60 306 54M338 100Q328 84 312 80M150 70Q195 62 240 70",
			"#b9c6e0",
			5,
		),
);
const tie = picture(
	"tie",
	60,
	150,
	() =>
		shape("M16 4H44L40 30H20z", "#b32632") +
		shape("M20 30H40L52 116L30 146L8 116z", "#d8323c") +
		line("M17 62L44 50M13 92L47 78M14 118L49 104", "#ffcf4a", 6),
);
/** Where the brows were. */
const plasters = pulledDown(
	picture(
		"plasters",
		170,
		60,
		() => hang(icon("adhesive-bandage", 58), 46, 30) + hang(icon("adhesive-bandage", 58), 124, 30),
	),
	76,
);
const SUIT = { clothes: "suit", top: "navy", bottom: "navy" } as const;
const GOWN = { clothes: "gown", top: "red", bottom: "red", trim: "gold" } as const;
const quarrels = { quarrels: rage(), loves: adore(), idle: breathe() };

export default level(Level4144, () => ({
	row: {
		configId: 4144,
		levelName: "冤家奇缘",
		title: "楼上楼下是冤家，今晚要约会！\n给错了还能换回来",
		time: 150,
		tipType: "E",
		lists: ["变身改造"],
	},
	...itemScene(Level4144, {
		place: corridor({ without: ["plant"], time: "dusk", wall: "#8fb0b8" }),
		things: (acts) => [
			thing("", carpet({ width: 640, height: 170, color: "#b8604e" })).at(20, -420),
			person(
				"dazui",
				"old-woman",
				{ clothes: "robe", top: "orange", holds: icon("megaphone", 110) },
				{
					...acts("dazui"),
					idle: posing(
						{ handR: [84, 238], handL: [72, 42], lean: -6, head: -4 },
						{ face: "angry", looks: "right" },
					),
					shouts: posing(
						{ handR: [28, 196], handL: [72, 42], lean: -4, head: -4 },
						{ face: "angry", watches: "right", talks: true },
					),
					hears: shock({ thing: null }),
				},
			)
				.at(28, -165)
				.scaled(0.9),
			person(
				"nan",
				"man-beard",
				{ clothes: "tshirt", top: "grey", bottom: "brown", face: "cross" },
				{ ...acts("nan"), ...quarrels, blows: drink({ thing: icon("trumpet", 150) }) },
				{
					razor: { head: "man-curly-hair", face: "content" },
					"bad-comb": { hair: "red" },
					"bad-heels": { shoes: "red" },
					tie: { wears: tie },
					"bad-lipstick": { face: "shy" },
					hat: { hat: icon("top-hat", 150) },
					suit: SUIT,
				},
			)
				.at(-195, -300)
				.scaled(1.2),
			person(
				"nv",
				"woman-curly-hair",
				{ clothes: "tunic", top: "purple", face: "cross" },
				{
					...acts("nv"),
					...quarrels,
					idle: posing(
						{ handL: [72, 42], handR: [70, 44], lean: -3, head: 4 },
						{ face: "angry", looks: "left" },
					),
					later: breathe(),
					dances: dance(),
				},
				{
					"bad-razor": { face: "sad", hat: plasters },
					comb: { head: "woman" },
					heels: { shoes: "red" },
					"bad-tie": { wears: tie },
					lipstick: { face: "happy" },
					"bad-hat": { hat: icon("top-hat", 150) },
					"bad-suit": SUIT,
					dress: GOWN,
				},
			)
				.at(246, -300)
				.scaled(1.2),
			thing("quilt", unlit(quilt)).scaled(1.04).at(-204, 8).turned(-3).above(1),
			thing("tx3", icon("collision", 330)).at(0, -20).above(3).hidden(),
		],
		items: {
			quilt: { by: "up", hint: "把隔音的被子往上掀", says: [["nan", "谁掀我的隔音被？！"]] },
			lollipop: {
				look: flat(icon("lollipop", 120)),
				at: [235, -400],
				plays: eat,
				hint: "大嗓门的阿姨，嘴里缺点甜的",
				says: [["dazui", "唔……甜。唔唔唔。（走了）"]],
			},
			"razor>nan": {
				look: icon("razor", 130),
				at: [0, -440],
				hint: "胡子拉碴，刮一刮",
				plays: greet,
				says: "下巴！三年没见了！",
			},
			"razor>nv": { plays: shock, says: "我的眉毛！我的眉毛呢？！" },
			"comb>nan": { plays: shock, says: "梳出火星了！头发着……着色了？" },
			"comb>nv": {
				look: icon("hair-pick", 130),
				at: [-140, -440],
				hint: "一头乱发，梳一梳",
				plays: nod({ face: "happy" }),
				says: "梳顺了！里面还有只拖鞋。",
			},
			"heels>nan": { plays: shiver, says: "哎哟！脚趾头在里面打架！" },
			"heels>nv": {
				look: icon("high-heeled-shoe", 130),
				at: [140, -440],
				hint: "她想长高一点",
				plays: dance,
				says: "上面的空气，真新鲜！",
			},
			"tie>nan": {
				look: tie,
				at: [-60, -330],
				hint: "他的T恤少一条带子",
				plays: nod({ face: "happy" }),
				says: "系上它，像个有工作的人。",
			},
			"tie>nv": { plays: ail, says: "勒、勒、勒住了！" },
			"lipstick>nan": { plays: shock, says: "我刚吃完火锅吗？！" },
			"lipstick>nv": {
				look: icon("lipstick", 130),
				at: [70, -320],
				hint: "给她添点气色",
				plays: adore,
				says: "抹一抹，吵架都好看！",
			},
			"hat>nan": {
				look: icon("top-hat", 130),
				at: [-285, -440],
				hint: "绅士的头顶有什么？",
				plays: greet,
				says: "这位小姐，你好吵……你好！",
			},
			"hat>nv": { plays: sulk, says: "我像一盏台灯。" },
			"suit>nan": {
				look: laidOut(SUIT),
				at: [290, -440],
				hint: "约会不能穿T恤",
				plays: dance,
				says: "合身！口袋里还有条鱼干。",
			},
			"suit>nv": { plays: sulk, says: "这肩膀，能停直升机。" },
			"dress>nan": { plays: shock, says: "转个圈？……拉链崩了！" },
			"dress>nv": {
				look: laidOut(GOWN),
				at: [50, -430],
				hint: "最后一件，给她惊喜",
				plays: dance,
				says: "楼下的，怎么不说话了？",
			},
		},
		voices: { dazui: "oldWoman", nan: "man", nv: "woman" },
		lines: {
			1: ["dazui", "楼上跳舞！楼下吹号！天天吵！"],
			2: ["dazui", "我看，你俩今晚就去约会！"],
			3: ["nv", "我？跟他？！"],
			4: ["nan", "（被子里）我？跟她？！"],
			23: ["nv", "就你这样，还约会？"],
			24: ["nan", "你那样，也没好到哪去！"],
			25: ["nan", "以后你跳舞，我……给你伴奏。"],
			26: ["nv", "好！半夜十二点，准时！"],
			28: ["dazui", "现在是一起吵！我图什么呀？！"],
			29: effect("horn", "4144_trumpet"),
			27: effect("boom", "4144_boom"),
		},
	}),
}));
