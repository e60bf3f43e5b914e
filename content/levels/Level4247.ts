import { Level4247 } from "../../game/subLevelCode4/Level4247";
import {
	breathe,
	cheer,
	faint,
	type HeadName,
	hop,
	keeping,
	type Look,
	type Motion,
	phone,
	posing,
	rage,
	run,
	shock,
	sleep,
	sulk,
	think,
	walk,
	wave,
	wholePerson,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { street } from "../kit/places";
import { at, box, disc, line, markup, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { counter, signboard, stallRoof } from "../kit/things";
import { level } from "../level";
import type { Acts } from "../scene/acts";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4247, () => {
	/** Whatever somebody does meanwhile, he looks to where the line goes. */
	const ahead = (doing: Motion, glance: "left" | "right" | "up left"): Motion =>
		keeping(doing, { free: { glance, fixed: true } });

	/** Everybody waits in his own way. */
	const LINE: readonly (readonly [head: HeadName, look: Look, waits: Motion])[] = [
		["woman", { clothes: "frock", top: "red" }, wave()],
		["man-beard", { top: "green" }, phone()],
		["girl", { clothes: "uniform", top: "sky" }, hop()],
		["old-man", { clothes: "tunic", top: "grey" }, sleep()],
		["woman-blonde-hair", { clothes: "suit", top: "purple" }, sulk()],
		["man-curly-hair", { top: "orange" }, think()],
		["old-woman", { clothes: "apron", top: "pink" }, breathe()],
		["man-student", { top: "teal" }, breathe()],
		["woman-red-hair", { clothes: "overalls", top: "yellow" }, sulk()],
		// Away from whoever comes behind him, who would hide his face.
		["man-bald", { clothes: "sporty", top: "navy" }, keeping(sleep(), { lean: -4 })],
	];
	/** From the stall along the carpet, round its bend and back again: who is nearer is larger. */
	const QUEUE: readonly (readonly [x: number, y: number, size: number])[] = [
		[-90, 98, 0.35],
		[-34, 100, 0.35],
		[24, 100, 0.35],
		[80, 98, 0.35],
		[134, 96, 0.36],
		[201, 102, 0.39],
		[282, 80, 0.46],
		[284, -86, 0.62],
		[192, -210, 0.88],
		[4, -292, 1.1],
	];
	/** He is the last, and quite near the stall, as birds fly. */
	const HERO = [-252, -318] as const;
	const HERO_SIZE = 1.1;
	const waiting = (i: number, acts: Acts, [x, y, size]: (typeof QUEUE)[number]) => {
		const [head, look, idle] = LINE[i];
		const does = { idle, sees: shock(), likes: cheer(), hates: rage(), goes: run(), walks: walk() };
		return person(`ren${i + 1}`, head, look, {
			...acts(""),
			...does,
			idle: ahead(idle, i < 5 ? "left" : "up left"),
		})
			.at(x, y)
			.scaled(size);
	};
	/** It shines down the whole street. */
	const cup = shining(
		picture("cup that shines", 340, 340, () => markup(icon("bubble-tea", 340))),
		{ ...LAMPLIGHT, reach: 1400 },
	);
	/** Round this bend the line goes. */
	const CARPET = "M120 134H560Q790 150 778 300Q760 440 560 466L150 500";
	/** The square before the stall, with a carpet that shows the way. */
	const square = picture("square with a carpet", 900, 700, () =>
		[
			fading(
				[
					[0, "#9aa6cc"],
					[0.7, "#c3cbe6"],
				],
				(fill) => box(0, 0, 900, 700, fill),
			),
			times(9, (i) => line(`M${250 + i * 50} 0L${-350 + i * 200} 700`, "#8f9ac2", 3)),
			[60, 150, 270, 420].map((y) => line(`M0 ${y}H900`, "#8f9ac2", 3)).join(""),
			at(0, 8, line(CARPET, "#8a3434", 92)),
			line(CARPET, "#f2c25a", 92),
			line(CARPET, "#cf4f4a", 78),
		].join(""),
	);
	/** Something looks out of it. */
	const pocket = picture("trouser pocket", 62, 56, () =>
		[
			shape("M2 4H60V40Q58 54 44 54H18Q4 54 2 40z", "#3b322f"),
			line("M7 12H55", "#7a6a60", 3),
			line("M7 20V40Q9 49 19 49H43Q53 49 55 40V20", "#5c4e47", 2.5),
		].join(""),
	);
	/** What keeps a queue in its place. */
	const ropes = (wide: number) =>
		picture(`posts with a rope ${wide}`, wide * 110 + 24, 96, () =>
			[
				times(wide, (i) => line(`M${12 + i * 110} 22q55 50 110 0`, "#d9404a", 8)),
				times(
					wide + 1,
					(i) => box(7 + i * 110, 12, 10, 80, "#d9a441", 5) + disc(12 + i * 110, 12, 11, "#f3cf7a"),
				),
			].join(""),
		);

	return {
		row: {
			configId: 4247,
			levelName: "排队买奶茶",
			title: "前面还有十个人！帮他们想起更重要的事",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 20], width: 740 },
		...itemScene(Level4247, {
			place: street({ without: ["lamp"], time: "night" }),
			things: (acts) => [
				banner("今日只卖十杯", 60, 680, "#35265f"),
				thing("", square).at(0, -226),
				thing("", stallRoof({ width: 220, height: 290, color: "#c9825a" })).at(-262, 186),
				thing("", cup).at(90, 370).inSight(),
				person(
					"dian_yuan",
					"woman-red-hair",
					{ clothes: "apron", top: "yellow" },
					{ he: wave({ thing: icon("receipt", 150) }) },
				)
					.at(-262, 58)
					.scaled(0.52),
				thing("", counter({ width: 210, height: 110, panels: 3 })).at(-262, 92),
				QUEUE.slice(0, 5).map((place, i) => waiting(i, acts, place)),
				thing("", ropes(4)).at(0, 34).scaled(0.8),
				QUEUE.slice(5, 7).map((place, i) => waiting(i + 5, acts, place)),
				thing("", ropes(3)).at(66, -132),
				waiting(7, acts, QUEUE[7]),
				// Seen as soon as the line is shorter than that.
				thing("notice", signboard({ width: 244, height: 230 }))
					.at(176, -180)
					.holding(words("从这里排：3小时", 40, [214, 70], 0x6b3f1d).at(0, 60)),
				QUEUE.slice(8).map((place, i) => waiting(i + 8, acts, place)),
				person(
					"nan",
					"man",
					{ clothes: "tshirt", top: "sky" },
					{
						idle: posing(
							{ handL: [14, 84], handR: [22, 80], lean: -9, head: 12, headUp: 10 },
							{ face: "desperate", watches: "up right" },
						),
						walks: walk(),
						orders: cheer(),
						"4247_13": faint({ side: "right" }),
					},
					{ hua: { wears: icon("bouquet", 130) }, piao: { holds: icon("ticket", 130) } },
				)
					.holding(
						// His whole side catches the finger, but for the flowers.
						area("piao_jiao", 60, 40, 190, 200).holding(
							thing("", icon("ticket", 100)).turned(64).at(-30, 44),
						),
						thing("", pocket).at(28, 68),
					)
					.at(...HERO)
					.scaled(HERO_SIZE),
				area("nv", -62, 196, 20, 20),
			],
			onto: LINE.map((_, i) => `ren${i + 1}`),
			tray: { columns: 5 },
			speaker: "nv",
			items: {
				shuitong: { look: "bucket", hint: "谁家的水龙头没关？", says: "什么？我家水漫出来了？！" },
				jiandao: { look: "scissors", hint: "理发店今天打折", says: "剪头发九块九？还等什么奶茶！" },
				gou: { look: "dog", hint: "谁的狗跑了？", says: "来福！你嘴里叼的是我的袜子！" },
				shouji: { look: "mobile-phone", hint: "老板来电话了", says: "老板？……我在厕所，马上到！" },
				laba: { look: "loudspeaker", hint: "广场舞开始了！", says: "音乐响了！第一排的位置是我的！" },
				banlang: {
					look: wholePerson("man-in-tuxedo", 140),
					hint: "今天有朋友结婚",
					says: "伴郎？哎呀！戒指还在我兜里！",
				},
				snowflake: { look: "snowflake", hint: "隔壁商场开空调了", says: "商场免费吹空调？我去凉快！" },
				ticket: {
					look: "ticket",
					hint: "对面在抽大奖，点点他的口袋",
					says: "对面抽奖？一等奖是奶茶机！",
				},
				xianhua: {
					look: "bouquet",
					hint: "纪念日，忘了就完了。花在他怀里",
					says: "结婚纪念日！……我命都要没了！",
				},
				lingshi: { look: "pretzel", hint: "饿了，先垫垫肚子", says: "免费试吃？吃饱了谁还喝！" },
				piao_jiao: { by: ["up", "left", "right", "down"], says: [["nan", "我口袋里有张抽奖券……谁要？"]] },
				...Object.fromEntries(LINE.map((_, i) => [`asks ren${i + 1}`, { by: "tap", onto: `ren${i + 1}` }])),
				hongbao: { look: "red-envelope", says: "给我两块钱，想插队？！大家评评理！" },
				hongbaodi: { look: "coin", says: "一块钱？！后面的听着，他想插队！" },
			},
			voices: { nv: "woman", nan: "man", dian_yuan: "girl", ren9: "woman" },
			cast: {
				nv: {
					ren1: "woman",
					ren2: "man",
					ren3: "girl",
					ren4: "oldMan",
					ren5: "woman",
					ren6: "man",
					ren7: "oldWoman",
					ren8: "man",
					ren9: "woman",
					ren10: "man",
				},
			},
			lines: {
				26: ["nv", "一块钱？打发谁呢！"],
				25: ["nv", "塞红包？你是不是想插队！"],
				1: ["nan", "限量奶茶！前面怎么有十个人……"],
				6: ["nan", "厕所里信号这么好？"],
				8: ["nan", "真快，音响还没插电呢。"],
				14: ["nan", "终于轮到我了！一杯珍珠奶茶！"],
				15: ["dian_yuan", "好嘞！您前面，还有三百单外卖。"],
				17: effect("wind", "4247_cool"),
				20: ["ren9", "谁敢花钱插队，大家跟他没完！"],
				21: ["nan", "还没走光！我身上还有什么能送？"],
				22: ["nan", "别给我！我死也要排！"],
				23: ["dian_yuan", "排到了再说！插队的不卖！"],
				24: ["nv", "奶茶！……我是不是忘了什么要紧事？"],
			},
		}),
	};
});
