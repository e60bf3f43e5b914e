import type { Picture } from "../../engine";
import { Level4222 } from "../../game/subLevelCode4/Level4222";
import {
	cheer,
	eat,
	fall,
	greet,
	hop,
	keeping,
	laugh,
	posing,
	pulledDown,
	push,
	runOff,
	shiver,
	shock,
	sneak,
	talk,
	think,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { room } from "../kit/places";
import { at, box, disc, drawing, faint, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { brazier, cupboard, curtain, kettle, longArm, wardrobe } from "../kit/things";
import { foldedQuilt } from "../kit/things/quilt";
import { throughWindow } from "../kit/things/throughWindow";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4222, () => {
	/** An official's hat from long ago, with a paper charm that hangs over the face. */
	const hat = (charm: string) =>
		picture(
			`old hat ${charm}`,
			170,
			210,
			() =>
				shape("M20 90Q85 -30 150 90z", "#33415c") +
				box(6, 78, 158, 24, "#2a2233", 10) +
				box(74, 16, 22, 18, "#f0464d", 8) +
				charm,
		);
	const CHARM = box(66, 96, 38, 100, "#ffe28a", 3) + line("M85 108v74M74 124h22M74 146h22", "#d9433f", 5);
	/** Her grandmother has sewn it, and spared no cotton. */
	const PADDED = { clothes: "jacket", top: "red", pattern: "flowers" } as const;
	/** It is light behind the curtain. */
	const glowing = picture(
		{ name: "curtain before the light", shines: null },
		300,
		330,
		() =>
			box(0, 0, 300, 330, "#ffe28a", 40) +
			box(16, 16, 268, 298, "#fff6d8", 30) +
			at(35, 35, markup(curtain({ width: 230, height: 260, color: "#8a6fb0" }))),
	);
	/** He has lost it in a hurry: it lies on the floor, the charm beside it. */
	const fallen = picture(
		"old hat on the floor",
		230,
		110,
		() =>
			at(0, 0, markup(hat("")), 1) +
			at(150, 84, box(0, 0, 76, 24, "#ffe28a", 3) + line("M8 12h60M24 5v14M44 5v14", "#d9433f", 4)),
	);
	/** What dries hair, and blows away paper. */
	const dryer = picture(
		"hair dryer",
		100,
		92,
		() =>
			line("M58 46L48 84", "#c4286e", 20) +
			box(4, 16, 34, 32, "#5b6b82", 6) +
			box(26, 8, 58, 48, "#ff6fa5", 22) +
			disc(66, 32, 12, "#ffd0e2") +
			line("M48 86Q60 92 78 84", "#33415c", 6),
	);
	/** Seen through a magnifying glass. */
	const largeEye = picture(
		"eye as large as a head",
		230,
		290,
		() =>
			line("M150 190L206 276", "#8a5a35", 26) +
			disc(110, 110, 108, "#33415c") +
			disc(110, 110, 92, "#ffffff") +
			disc(110, 110, 56, "#7a4a21") +
			disc(110, 110, 30, "#2a2030") +
			disc(92, 88, 14, "#ffffff"),
	);
	const blanket = picture(
		"blanket up to the chin",
		290,
		300,
		() =>
			shape("M40 20Q145 -14 250 20L286 290Q145 312 4 290z", "#8fd0f0") +
			shape("M40 20Q145 -14 250 20L254 56Q145 26 36 56z", "#ffffff") +
			times(6, (i) => disc(74 + (i % 3) * 70, 120 + Math.floor(i / 3) * 90, 16, "#ffcf4a")) +
			// She holds it up.
			[76, 214]
				.map(
					(x) =>
						box(x - 21, 10, 42, 34, "#ffdcc0", 14) +
						line(`M${x - 9} 20V42M${x + 1} 20V42M${x + 11} 20V40`, "#d9976c", 3),
				)
				.join(""),
	);
	/** Of a very large turtle: there is room for her. */
	const shell = picture(
		"shell to crawl into",
		310,
		310,
		() =>
			shape(
				"M155 6C262 6 304 90 304 180C304 262 240 304 155 304C70 304 6 262 6 180C6 90 48 6 155 6z",
				"#3f7d4a",
			) +
			shape(
				"M155 22C250 22 286 96 286 176C286 246 232 284 155 284C78 284 24 246 24 176C24 96 60 22 155 22z",
				"#6fb866",
			) +
			shape("M155 82L214 118V188L155 224L96 188V118z", "#8fd07f") +
			line("M155 82V24M214 118L262 84M214 188L268 222M155 224V284M96 188L42 222M96 118L48 84", "#3f7d4a", 9) +
			line("M155 82L214 118V188L155 224L96 188V118z", "#3f7d4a", 9),
	);
	/** It has been forgotten for long. */
	const pot = (state: "withered" | "bears") =>
		picture(
			`pot whose branch is ${state}`,
			120,
			170,
			() =>
				line("M60 116Q52 70 62 22M58 84L28 52M58 66L92 38", state === "bears" ? "#4c9a4e" : "#c9a06c", 8) +
				(state === "bears"
					? hang(icon("hot-pepper", 50), 28, 66) +
						hang(icon("hot-pepper", 50), 92, 54) +
						hang(icon("hot-pepper", 50), 62, 28)
					: line("M28 52L18 56M92 38L102 44M62 22L70 12", "#c9a06c", 5)) +
				shape("M22 112H98L88 168H32z", "#c9683f") +
				box(16, 104, 88, 18, "#e0835a", 5),
		);
	const fuseBox = picture(
		"fuse box",
		92,
		92,
		() =>
			line("M30 12V0M62 12V0", "#33415c", 7) +
			box(8, 10, 76, 78, "#8b95a8", 9) +
			box(15, 17, 62, 64, "#dfe6ee", 5) +
			shape("M40 24L22 52H35L30 74L52 44H39L46 24z", "#f5b730") +
			box(60, 30, 10, 38, "#5b6b82", 4) +
			box(56, 28, 18, 15, "#e5343c", 4),
	);
	const bedside = cupboard({ width: 150, height: 112 });
	/** Pieces of furniture as they lie in the tray. */
	const small = (what: Picture, size: number) =>
		picture(`small ${what.name}`, 92, 92, () => hang(what, 46, 46, size));
	const sun = throughWindow({ width: 230, height: 260, time: "dusk", sun: false }, [
		icon("sun-with-face", 90),
		54,
		25,
	]);

	/** Both arms straight ahead, and nothing in his eyes. */
	const hops = hop({ face: "startled" });
	const stiff = keeping(hops, { handL: [-150, 130], handR: [186, 176] });
	/** What the moon makes of him on the wall: twice as large, and its arms reach everybody. */
	const onTheWall = drawing({ name: "shadow of the guest", shines: null, flies: true }, 620, 760, () =>
		faint(
			0.26,
			shape(
				"M60 760V430Q64 330 150 318Q70 292 76 190Q82 120 128 100Q150 52 190 50Q196 30 208 30T226 50Q268 54 290 100Q338 122 342 190Q346 290 266 318L560 306Q604 290 616 312Q606 340 566 344L330 392L352 760z",
				"#0d0a24",
			) + shape("M52 118Q208 40 366 118Q372 146 340 148H78Q46 146 52 118z", "#0d0a24"),
		),
	);

	/** She uses it herself, or against him. */
	const BOTH = ["girl", "jiangshi"];

	return {
		row: {
			configId: 4222,
			levelName: "它只会蹦",
			title: "僵尸蹦进屋了！帮她熬到天亮",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4222, {
			place: room({ time: "night", seed: 4222 }),
			things: (acts) => [
				motto("出入平安", "old"),
				// The lamp of the room, where it is high enough to have one.
				area("lamp", 0, 610, 750, 260),
				// Furniture bars the way there.
				area("between", -15, -187, 90, 220),
				// His shadow falls on it, too.
				higher(
					thing("11chuanglian", curtain({ width: 230, height: 260, color: "#5b4b7a" })).at(-20, 330),
					112,
				),
				higher(thing("", onTheWall).at(-70, 170), 112),
				thing("dawn", room({ seed: 4222 })).hidden(),
				higher(thing("tian_liang", sun).at(-20, 330).hidden(), 112),
				higher(thing("11chuanglian1", glowing).at(-20, 330).hidden(), 112),
				nearer(
					person(
						"jiangshi",
						"man-bald",
						{ clothes: "robe", top: "navy", trim: "gold", skin: "blue", hat: pulledDown(hat(CHARM), 26) },
						{
							idle: stiff,
							"4222_7": fall({ length: 1.6 }),
							"4222_8": eat({ thing: icon("hot-pepper", 130), side: "left", length: 1.8 }),
							// What has been put over his hand stays away from his face.
							"4222_12": posing({ handL: [66, 70], handR: [124, 96], lean: 5, head: 6 }, { face: "shocked" }),
							idle4222_11: runOff({ side: "left", length: 2 }),
							idle4222_12: hop({ speed: 1.6, face: "happy" }),
						},
						{ free: { hat: pulledDown(hat(""), 26) }, bare: { hat: undefined } },
					)
						.at(-232, -260)
						.scaled(1.22),
				),
				nearer(
					person(
						"girl",
						"woman",
						{ clothes: "tunic", top: "pink" },
						{
							...acts("girl"),
							idle: posing({ handL: [72, 192], handR: [72, 192], lean: -12, head: -6 }, { face: "shocked" }),
						},
						{ padded: { ...PADDED, build: "fat" } },
					)
						.at(194, -260)
						.scaled(1.22),
				),
				nearer(
					person(
						"hops along",
						"woman",
						{ clothes: "tunic", top: "pink", hat: pulledDown(hat(CHARM), 26) },
						{ idle: hop({ speed: 1.6, face: "dazed" }) },
					)
						.at(128, -260)
						.scaled(1.22)
						.hidden(),
				),
				nearer(
					person(
						"comes back",
						"man-bald",
						{ clothes: "robe", top: "navy", trim: "gold", skin: "blue", holds: icon("umbrella", 180) },
						{ idle: wave({ face: "worried", speed: 0.4 }) },
					)
						.at(-268, -260)
						.scaled(1.22)
						.hidden(),
				),
				// In front of whoever comes for it.
				thing("mao_zi", fallen).at(-50, -284).hidden(),
				// She is in it.
				nearer(
					thing("yi_gui", wardrobe({ width: 340, height: 576 }))
						.at(164, -2)
						.hidden(),
					1.2,
					-260,
				),
				nearer(thing("gui_ke", shell).at(184, -120).hidden(), 1.2, -260),
				thing("7kuzhi", pot("withered")).at(38, -188),
				thing("7lajiao", pot("bears")).at(38, -188).hidden(),
				nearer(thing("bei_zi", blanket).at(158, -130).hidden(), 1.2, -260),
				veil("4guandeng", "#10142e", 178).above(17).hidden(),
				grabber(longArm("#9ccdf2", "claws", "#2f3e57")),
			],
			tray: { columns: 6 },
			speaker: "girl",
			items: {
				yigui: {
					look: small(wardrobe({ width: 300, height: 460 }), 0.2),
					onto: [...BOTH, "between"],
					// Her elbows would stick out.
					plays: think(),
					hint: "大衣柜给女孩，记得关门",
					says: "躲衣柜里！它胳膊伸着，拉不开门。",
				},
				mianao: {
					look: laidOut(PADDED),
					plays: greet,
					hint: "花棉袄给女孩，裹厚一点",
					says: "裹成一个球！它的指甲够不着我。",
				},
				dianxianxiang: {
					look: fuseBox,
					onto: [...BOTH, "lamp"],
					plays: sneak,
					hint: "带闪电的电箱给女孩，省点电",
					says: "电闸一拉，全黑了！……咚！它撞墙了。",
				},
				wuguikei: {
					look: small(shell, 0.28),
					onto: BOTH,
					plays: think(),
					hint: "绿龟壳给女孩，钻进去别动",
					says: "钻进龟壳，不动……它还敲门，真有礼貌。",
				},
				wazi: {
					look: "socks",
					plays: cheer,
					lands: { at: [108, 112], size: 95, on: "jiangshi", part: "handR" },
					hint: "袜子给僵尸，请深呼吸",
					says: "三百年不喘气的，喘了！还咳嗽！",
				},
				shuihu: {
					look: kettle(),
					onto: ["7kuzhi", ...BOTH],
					plays: laugh(),
					hint: "红水壶拖到花盆的枯枝上，浇一浇",
					says: "枯枝浇活了，是辣椒！它还尝了一个！",
				},
				fangdajing: {
					look: "magnifying-glass-tilted-left",
					onto: BOTH,
					plays: talk({ look: { hat: pulledDown(largeEye, 120) } }),
					hint: "放大镜给女孩，眼睛变大",
					says: "看！我的眼睛比你的头还大！",
				},
				chuangtougui: {
					look: small(bedside, 0.58),
					onto: [...BOTH, "between"],
					plays: push(),
					lands: { at: [-124, -206], size: 150, look: bedside },
					hint: "矮柜子给僵尸，它不会抬腿",
					says: "床头柜一挡！它在那头练抬腿。",
				},
				beizi: {
					look: foldedQuilt("#4f9fe0"),
					plays: shiver(),
					hint: "蓝被子给女孩，被窝最安全",
					says: "钻被窝！被窝里，谁也不许抓人！",
				},
				chaunglian: {
					by: "tap",
					onto: "11chuanglian1",
					plays: cheer({ face: "happy" }),
					hint: "等窗帘透出亮光，点一下窗帘",
					says: "天亮啦！……喂！你的帽子！",
				},
				"11chuanglian": { by: "tap" },
				huopen: { look: brazier(), onto: "girl", plays: shock, says: "火盆一生……它也伸手来烤了！" },
				chuifengji: {
					look: dryer,
					onto: "girl",
					plays: shock,
					says: "吹跑它……哎呀，吹掉了它的符！",
				},
			},
			voices: { girl: "woman", jiangshi: "ghost", "comes back": "ghost" },
			lines: {
				26: ["girl", "一吹，它的符就掉了！"],
				1: ["girl", "谁半夜在楼上跳绳？……不是楼上！"],
				20: ["girl", "还好它贴着符！符一掉，谁也拦不住！"],
				21: ["girl", "生火？它冻了三百年，也想烤火呢！"],
				23: ["jiangshi", "我这身，穿了三百年。"],
				24: ["jiangshi", "睡了三百年，不困。"],
				25: ["girl", "外面还黑着！天一亮，它就得走！"],
				12: effect("wind", "4222_wind"),
				13: effect("laugh", "4222_laugh"),
				14: effect("whoosh", "4222_arm"),
				18: ["comes back", "打扰了……我的帽子。"],
				17: ["jiangshi", "真舒服！来，陪我跳一夜！"],
			},
		}),
	};
});
