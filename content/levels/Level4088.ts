import { CROWD_4088, Level4088 } from "../../game/subLevelCode4/Level4088";
import {
	ail,
	BEHIND,
	breathe,
	type HeadName,
	type Look,
	type Motion,
	posing,
	shakeHead,
	shock,
	sweat,
	talk,
	walk,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import { box, line, picture } from "../kit/shapes";
import { door, shelf } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4088, () => {
	/** They stand round her in two rows. */
	const CROWD: Readonly<
		Record<string, readonly [HeadName, Look, at: readonly [x: number, y: number, size: number]]>
	> = {
		gourmet: ["man-wearing-turban", { clothes: "shirt", top: "orange", build: "fat" }, [-285, -150, 0.8]],
		hurried: ["woman-blonde-hair", { clothes: "suit", top: "red" }, [-96, -150, 0.8]],
		miser: ["man-beard", { clothes: "suit", top: "brown" }, [96, -150, 0.8]],
		lazy: ["man-curly-hair", { clothes: "tshirt", top: "yellow" }, [285, -150, 0.8]],
		timid: ["man-red-hair", { clothes: "shirt", top: "teal" }, [-200, -250, 0.8]],
		clerk: ["woman-curly-hair", { clothes: "frock", top: "purple" }, [-6, -212, 0.8]],
		detective: ["older-person", { clothes: "jacket", top: "grey" }, [186, -250, 0.8]],
		pupil: ["boy", { build: "small", clothes: "sporty", top: "green" }, [318, -260, 0.86]],
	};
	/** Each has a theory of his own. */
	const GAPES: Readonly<Record<string, Motion>> = {
		gourmet: posing({ handL: [20, 74], handR: [18, 70], lean: 4 }, { watches: "down right" }),
		hurried: posing({ handL: [70, 30], handR: [60, 150], lean: -3 }, { watches: "down" }),
		miser: posing({ handL: BEHIND, handR: BEHIND, lean: -4 }, { watches: "down" }),
		lazy: posing({ handL: [70, 40], handR: [30, 40], lean: 4 }, { watches: "down left", mouth: "grin" }),
		timid: posing({ handL: [40, 176], handR: [40, 176] }, { watches: "down right", face: "fearful" }),
		clerk: posing({ handL: [16, 150], handR: [70, 40] }, { watches: "down right" }),
		pupil: posing({ handL: [112, 150], handR: [30, 30], lean: 4 }, { watches: "down left" }),
		detective: posing({ handL: [16, 160], handR: [40, 90], lean: 5 }, { watches: "down left" }),
	};
	const bill = picture(
		"bill",
		96,
		120,
		() =>
			box(4, 4, 88, 112, "#ffffff", 5) +
			line("M20 28H76M20 46H76M20 64H60", "#9aa5b5", 7) +
			line("M20 94H50M62 82L70 92L78 82M70 92V106M62 96H78", "#f0464d", 6),
	);
	const lies = (face: "calm" | "winking") => breathe({ face });

	return {
		row: {
			configId: 4088,
			orderId: 9916,
			levelName: "尸体想下班",
			title: "剧本杀里演尸体，客人不肯走！\n把八个人一个个送走",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
			state: 2,
		},
		card: { at: [0, -130], width: 740 },
		...itemScene(Level4088, {
			place: study({ only: [], freeCorners: true, width: 1250 }),
			things: (acts) => [
				banner("今晚 凶手是谁", 0, 680, "#8a3a4a"),
				thing("", door({ width: 200, height: 420, color: "#8a5a3c" })).at(-520, 70),
				thing("", shelf({ goods: "books", width: 230, height: 480, color: "#a8743f" })).at(505, 100),
				Object.entries(CROWD).map(([name, [head, look, [x, y, size]]]) =>
					person(name, head, look, {
						...acts(name),
						startled: shock,
						walk,
						idle: GAPES[name],
					})
						.at(x, y)
						.scaled(size),
				),
				person(
					"tag",
					"woman",
					{ clothes: "frock", top: "white", bottom: "red", pose: "lies", young: true },
					{ idle: lies("calm"), peeps: lies("winking") },
				)
					.at(0, -425)
					.scaled(1.1),
				thing("shown garlic", icon("garlic", 84)).at(-250, -300).hidden(),
				thing("shown clock", icon("alarm-clock", 84)).at(-60, -300).hidden(),
				thing("shown zhi", bill).at(20, -330).scaled(0.7).hidden(),
				thing("shown broom", flat(icon("broom", 130), 25))
					.at(305, -352)
					.hidden(),
				thing("shown mouse", icon("rat", 90)).at(90, -300).hidden(),
				thing("shown tag", icon("label", 80)).at(150, -360).hidden(),
				thing("shown bi", icon("fountain-pen", 80)).at(-20, -370).hidden(),
				thing("shown mao_zi", icon("top-hat", 130)).at(-190, -300).hidden(),
				person(
					"shi_ti",
					"woman",
					{ clothes: "frock", top: "white", bottom: "red", young: true },
					{ idle: talk({ face: "happy" }) },
				)
					.at(-110, -420)
					.scaled(1.15)
					.hidden(),
				person(
					"jin_cha",
					"woman-police-officer",
					{ clothes: "uniform", top: "blue" },
					{ "4088_10": talk({ face: "alarmed" }) },
				)
					.at(150, -420)
					.scaled(1.15)
					.hidden(),
			],
			tray: { columns: 7, cell: 96 },
			// Only what lies on her tells them anything: nobody takes a thing himself.
			onto: ["tag"],
			items: {
				garlic: {
					look: "garlic",
					plays: ail,
					hint: "大蒜给躺着的姑娘，熏走一位",
					says: "尸体……发臭了？！我去吐一下！",
				},
				clock: {
					look: "alarm-clock",
					plays: shock,
					hint: "闹钟给躺着的姑娘，有人赶时间",
					says: "尸体会响？……糟了，我的火车！",
				},
				zhi: {
					look: bill,
					plays: shakeHead,
					hint: "账单给躺着的姑娘，吓跑小气鬼",
					says: "遗书？……是账单！我什么都没看见！",
				},
				broom: {
					look: "broom",
					plays: sweat,
					hint: "扫把给躺着的姑娘，吓跑懒人",
					says: "演完还要扫地？我腰疼，先走了！",
				},
				mouse: {
					look: "rat",
					plays: shock,
					hint: "老鼠给躺着的姑娘，有人胆小",
					says: "老鼠——！这个是真的！",
				},
				tag: {
					by: "right",
					plays: shock,
					hint: "手指按住躺着的姑娘，往右一划",
					says: "吊牌还没剪？！这裙子是我店里的！",
				},
				bi: {
					look: "fountain-pen",
					plays: shock,
					hint: "蓝钢笔给躺着的姑娘，吓跑小学生",
					says: "笔？……糟了，我作业还没写！",
				},
				mao_zi: {
					look: "top-hat",
					plays: shock,
					hint: "黑帽子给躺着的姑娘，谁丢的？",
					says: "我的帽子？！难道凶手……是我？",
				},
				...Object.fromEntries(CROWD_4088.map((one) => [`asks ${one}`, { by: "tap", onto: one }])),
			},
			voices: {
				gourmet: "man",
				hurried: "woman",
				miser: "man",
				lazy: "man",
				timid: "man",
				clerk: "woman",
				pupil: "boy",
				detective: "oldMan",
				tag: "girl",
				shi_ti: "girl",
				jin_cha: "woman",
			},
			lines: {
				1: ["tag", "（我演尸体三小时了……他们怎么还不走？）"],
				10: ["jin_cha", "接到报警！尸体在哪儿？"],
				11: ["shi_ti", "在这儿！下班了！"],
				12: ["jin_cha", "……明天还演吗？给我留个位子！"],
				21: ["gourmet", "我鼻子灵着呢，别凑过来！"],
				22: ["hurried", "我再看五分钟，就五分钟！"],
				23: ["miser", "送我的？……要钱吗？那算了！"],
				24: ["lazy", "我懒得伸手，给躺着那位！"],
				25: ["timid", "别碰我！我胆子小！"],
				26: ["clerk", "我只看衣服。那条裙子，真眼熟……"],
				27: ["pupil", "我不要！给演尸体的姐姐！"],
				28: ["detective", "这是证物！放回尸体身上！"],
				31: ["gourmet", "嘘，我在闻线索！我鼻子灵着呢。"],
				32: ["hurried", "别催！我再看五分钟，就五分钟！"],
				33: ["miser", "站着看不要钱吧？那我再站会儿！"],
				34: ["lazy", "别推我，走路多累啊！"],
				35: ["timid", "啊——！是你呀。我胆子小！"],
				36: ["clerk", "我只看衣服。那条裙子，真眼熟……"],
				37: ["pupil", "别赶我！回家多没意思！"],
				38: ["detective", "别打岔！凶手就在这屋里！"],
			},
		}),
	};
});
