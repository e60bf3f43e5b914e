/*
 * Sets up a puzzle in which a girl flees from relatives who want her to sing, and the player drags
 * finds from the house and street onto a ladder that has one rung left. The pictures are drawn
 * first and then go into one scene: `things` puts them in place by name, `items` says by name what
 * can be dragged or tapped, and `lines` holds the numbered remarks. Names such as `14jinggai`
 * stand in both lists and have to be spelt alike.
 */
import type { Picture } from "../../engine";
import { Level4030 } from "../../game/subLevelCode4/Level4030";
import { combined } from "../kit/combined";
import { cheer, climb, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { facade } from "../kit/places";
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
import {
	balcony,
	crate,
	door,
	hole,
	houseWindow,
	sausages,
	signboard,
	stockings,
	trafficLight,
} from "../kit/things";
import { glassOfWater } from "../kit/things/glassOfWater";
import { walkingStick } from "../kit/things/walkingStick";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { bareRails, way } from "../scene/way";
import { words } from "../scene/words";

/**
 * The pictures and `items` are made once for a call of this function, while `things` is a function
 * itself and puts its things together anew whenever it is called. `rung` is used right in the
 * returned object, so it has to be declared above it.
 */
export default level(Level4030, () => {
	// The stripes widen from 19 at the top to 28 at the bottom and fan out. For i = 0 the slant is
	// -17, so 46 to 65 at the top becomes 20 to 48 below; for i = 4 it is 11, so 174 to 193
	// becomes 176 to 204, still inside 220.
	const zebra = picture("zebra crossing", 220, 56, () =>
		times(5, (i) => shape(`M${46 + i * 32} 4h19l${i * 7 - 17} 48h-28z`, "#ffffff")),
	);
	/** It comes round the corner, below the crossing. */
	const street = picture(
		"street round the corner",
		380,
		280,
		() => shape("M0 280Q20 10 120 0H380V280z", "#c2bcc4") + shape("M12 280Q32 22 124 12H380V280z", "#6f6c80"),
	);
	// Drawn upright, as it hangs on the wall; `rung` turns it for the ladder. There the longer
	// side counts: 104 / 230 is about 0.45, so the pipe becomes 104 long and its 50 across shrink
	// to about 23.
	const pipe = picture(
		"water pipe",
		50,
		230,
		() =>
			box(13, 0, 24, 230, "#d9703f", 4) +
			box(18, 0, 6, 230, "#f2a070") +
			box(5, 40, 40, 20, "#9c4526", 5) +
			box(5, 170, 40, 20, "#9c4526", 5),
	);
	// Both states are drawn in the same 170 by 70 frame, so the hole does not shift when the lid
	// goes. Open, the big oval turns dark and the lid with its cross lines is left out.
	const lid = (open: boolean) =>
		picture(
			`manhole ${open}`,
			170,
			70,
			() =>
				oval(85, 38, 82, 30, open ? "#3d3643" : "#6b6470") +
				(open ? "" : oval(85, 34, 70, 24, "#8a8290") + line("M40 34h90M85 16v36", "#6b6470", 6)),
		);
	// Painted from back to front: glass, water, fish, rim. Put after the fish, the solid blue
	// water would cover it. The bowl is placed at x 318 like `12door`, behind which it is found,
	// so the two have to move together.
	const bowl = picture(
		"fish bowl",
		120,
		110,
		() =>
			disc(60, 58, 52, "#d5eef8") +
			shape("M10 50Q60 62 110 50A52 52 0 0 1 10 50z", "#7cc8ea") +
			hang(icon("tropical-fish", 62), 60, 72) +
			oval(60, 10, 36, 8, "#a9cfe0"),
	);
	/** Snacks are sold below, on the street. */
	const kiosk = picture("snack stall", 330, 300, () =>
		[
			box(6, 0, 318, 196, "#fffaf0", 8),
			box(20, 10, 290, 180, "#f6c98a"),
			box(20, 10, 290, 16, "#d99a5c"),
			// Its goods hang from a rod.
			box(20, 50, 290, 9, "#8a5230", 4),
			...[48, 92, 136, 180, 224, 268].map(
				(x, i) =>
					box(x - 13, 44, 28, 36, ["#9fd0c4", "#f0a8a0", "#fbe3c0"][i % 3] as string, 7) +
					box(x - 10, 36, 22, 10, "#c98752", 3),
			),
			box(20, 80, 290, 9, "#c98752"),
			box(10, 200, 310, 100, "#3f9690", 6),
			...[62, 114, 166, 218, 270].map((x) => box(x - 3, 212, 6, 86, "#347f7a", 3)),
			box(0, 184, 330, 26, "#b9773c", 6) + box(0, 184, 330, 8, "#d9985a", 4),
		].join(""),
	);
	// Seven panels of 50 fill the width of 350, and with red for even numbers both ends are red.
	// The curve dips 15 below the 52 of the straight sides, to 67.
	const awning = picture("awning", 350, 80, () =>
		times(7, (i) => shape(`M${i * 50} 0h50v52q-25 30 -50 0z`, i % 2 ? "#fffaf0" : "#e8604c")),
	);
	/** A long thing as a rung: it lies across the ladder. */
	const rung = (thing: Picture, turn: number) =>
		picture(`${thing.name} as a rung`, 100, 100, () =>
			at(50, 50, hang(thing, 0, 0, 104 / Math.max(thing.width, thing.height)), 1, turn),
		);
	const light = resized(trafficLight({ light: "red" }), 0.76);
	/** It leans on the balcony. */
	const [LADDER, STEP] = [140, [2, -30]] as const;
	// Rails and way share this width and `STEP`, and their starts are matched too. The rails have
	// 22 steps and the way 14, so the rails begin 8 steps higher: 8 times 2 is 16 to the left of
	// `LADDER`, and 8 times 30 is 240 above -84, which gives 156. Both then run out at the same
	// point, 168 and -504. After a change to `STEP` or to a count, the start of the rails has to
	// be worked out again.
	const WIDE = 84;
	// Already drawn lying, so it does not go through `rung`. Its x and the girl's both come from
	// `LADDER`, but their heights, -66 and -60, are set by hand and have to be changed together.
	const firstRung = picture(
		"whole rung",
		132,
		18,
		() => box(0, 0, 132, 18, "#8f5a2c", 7) + box(0, 0, 132, 10, "#d99a58", 5),
	);
	/** Somebody lives in it: a tail hangs out. */
	const inhabited = combined(hole({ broken: true, width: 110, height: 90 }), [
		drawing("tail of a mouse", 50, 60, () => line("M8 4Q24 20 14 34T30 54Q42 58 42 46", "#f08f9c", 7)),
		14,
		-18,
	]);
	// Both looks of `12door` take these settings and the second adds `open`, so the door keeps its
	// size and colour when it opens.
	const shop = { width: 150, height: 250, color: "#4f9d9a" };
	/** It opens her room. */
	const card = picture(
		"room card",
		74,
		50,
		() =>
			box(0, 0, 74, 50, "#2f62a8", 8) +
			box(2, 2, 70, 44, "#4f8fe0", 7) +
			box(2, 8, 70, 9, "#23426f") +
			hang(icon("key", 30), 54, 32) +
			line("M10 28H34M10 37H28", "#d9e8fb", 4),
	);
	// The tip of the ribbon at y 62 lies under the card, which starts at 60, so no gap shows. The
	// girl wears this in her `menka` look, while the item `12menka>12door` shows the bare `card`.
	const onRibbon = picture(
		"room card on a ribbon",
		74,
		130,
		() => line("M12 2L37 62L62 2", "#d8434e", 6) + at(0, 60, markup(card)),
	);
	/** All that one can sing to. */
	const records = combined(crate({ width: 170, height: 96, style: "wood" }), [
		icon("musical-notes", 60),
		0,
		-4,
	]);

	const straw = picture(
		"drinking straw",
		60,
		120,
		() =>
			line("M14 112L34 34L52 14", "#c9323a", 14) +
			line("M14 112L34 34L52 14", "#f0464d", 9) +
			line("M13 104L31 34L49 14", "#ffc4c4", 3),
	);
	// With the ends at y 4 and the control point at 16, the middle sags to 10. The stockings
	// `18siwa` are placed just below and have to move with it.
	const clothesLine = picture("clothes line", 150, 14, () => line("M0 4Q75 16 150 4", "#8a7a72", 5));

	// Some draggable items have no `at`: phone, stick and hammer are seen in somebody's hand,
	// through the looks `shouji`, `guaizhang` and `chuizi`. Fourteen items have a hint that sends
	// them to the ladder, the same number that `way` is given. The stockings are not among them:
	// they have no hint, and an `onto` and `plays` of their own, for they tear.
	return {
		row: {
			configId: 4030,
			levelName: "逃离危险",
			title: "亲戚非要她唱一首，快溜！\n拿东西给她搭梯子",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-60, 280], width: 620 },
		...itemScene(Level4030, {
			place: facade({ only: [], width: 1500, wall: "#a8c8d8", floor: "#a5a0ab" }),
			// Later things are painted over earlier ones, so the awning has to follow the stall.
			// Several places are matched by hand: the worker and the road block share x 292 with
			// the manhole, the cucumber has the x of the basket, and the mouse the exact spot of
			// the hole. Whoever moves one has to move its partner. The worker, the road block,
			// `biaogu` and the landing are in the scene from the start, but hidden. Among the
			// upper windows, those at -235 and 600 have the odd numbers and get the cat and the
			// flowers.
			things: () => [
				[-600, -235, 195, 600].map((x, i) =>
					thing(
						"",
						houseWindow({
							width: 190,
							height: 230,
							time: "day",
							behind: i % 2 ? "cat" : "plant",
							flowers: i % 2 === 1,
							color: "#9fd0c4",
						}),
					).at(x, 705),
				),
				thing("", houseWindow({ width: 300, height: 330, lit: true, behind: "lamp", color: "#f4b8b0" })).at(
					-173,
					330,
				),
				person(
					"yima",
					"woman-curly-hair",
					{ clothes: "frock", top: "red", holds: icon("microphone", 150) },
					{
						idle: posing(
							{ handL: [72, 42], handR: [142, 186], lean: -14 },
							{ watches: "right", face: "laughing" },
						),
					},
				)
					.at(-190, -20)
					.scaled(1.18),
				twoLooks("12door", door(shop), door({ ...shop, open: true })).at(318, -5),
				twoLooks("dong", inhabited, hole({ broken: true, width: 110, height: 90 })).at(-450, 150),
				thing("", kiosk).at(560, -40),
				thing("", awning).at(560, 122),
				thing("", signboard({ width: 330, height: 84, style: "wall" }))
					.at(556, 330)
					.holding(words("耳塞卖完了", 50, [290, 64], 0x7a4a21)),
				thing("", street).at(575, -566),
				// She has hung her washing over the street.
				thing("", clothesLine).at(672, 486),
				bareRails(22, [LADDER - 16, 156], STEP, WIDE),
				way(14, [LADDER, -84], STEP, { size: WIDE }).inSight(),
				// All of it, also where no rung lies yet.
				area("ladder", 153, -280, 110, 430),
				person(
					"daye",
					"old-man",
					{ clothes: "shirt", top: "sky" },
					{
						idle: posing({ handL: [26, 160], lean: -5, head: 6 }, { watches: "up right", face: "startled" }),
					},
					{ shouji: { holds: icon("mobile-phone", 74) } },
				)
					.at(-286, -402)
					.scaled(0.84),
				person(
					"dama",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{ idle: posing({ handL: [96, 84], lean: -3, head: -6 }, { watches: "up right", mouth: "grin" }) },
					{ guaizhang: { holds: walkingStick(150) } },
				)
					.at(-500, -396)
					.scaled(0.98),
				twoLooks("14jinggai", lid(false), lid(true)).at(292, -404),
				person(
					"gongren",
					"man-construction-worker",
					{ clothes: "overalls", top: "orange", shadow: false },
					{},
					{ chuizi: { holds: icon("hammer", 170) } },
				)
					.at(292, -429)
					.scaled(0.5)
					.hidden(),
				thing("lu_zhang", icon("construction", 130)).at(292, -414).hidden(),
				thing("", balcony({ width: 470, height: 190 })).at(-128, 62),
				// The only whole rung: she stands on it.
				thing("", firstRung).at(LADDER, -66),
				// She comes before the ladder: no rung crosses her face.
				person(
					"biaogu",
					"woman-red-hair",
					{ clothes: "gown", top: "purple", holds: icon("microphone", 110) },
					{ idle: cheer },
				)
					.at(268, -486)
					.scaled(1.05)
					.hidden(),
				group("landing", shadowUnder(30, -430, 190)).hidden(),
				person(
					"girl1",
					"girl",
					{ clothes: "frock", top: "yellow", shadow: false },
					{
						idle: posing(
							{ handL: [88, 128], handR: [112, 186], lean: -10, head: -6, legL: -4, legR: 8 },
							{ face: "fearful", watches: "left" },
						),
						climb,
						cheer,
						shock,
					},
					{ menka: { wears: onRibbon } },
				)
					.at(LADDER + 10, -60)
					.scaled(1.14),
				// It lies close to the girl.
				on("yima", area("her microphone", 72, 336, 100, 120), "handR"),
				thing("xiang_zi", records).at(10, -474),
				thing("bei_zi", resized(glassOfWater, 0.8)).at(10, -396),
				thing("lan_zi", icon("basket", 150)).at(-146, -462),
			],
			opensAt: [0, 0],
			speaker: "girl1",
			onto: "girl1",
			items: {
				"2honglvdeng": {
					look: light,
					worn: rung(light, 50),
					at: [608, -272],
					hint: "右边路口的红灯，拖到梯子上",
					says: "红灯停……我不停！",
				},
				"3banmaxian": {
					look: zebra,
					at: [590, -474],
					hint: "右边地上的斑马线，拖到梯子上",
					says: "斑马线竖起来，就是梯子！",
				},
				"4huanggua": {
					look: "cucumber",
					at: [-146, -418],
					hint: "篮子里的黄瓜拖到梯子上",
					says: "黄瓜脆，轻点踩……咔嚓！",
				},
				"5lachang": {
					look: sausages(),
					at: [466, -40],
					hint: "右边小摊的腊肠，拖到梯子上",
					says: "腊肠！走一步，饿一步。",
				},
				"6gouzi": {
					look: "hook",
					at: [560, 44],
					hint: "右边小摊挂着的钩子，拖到梯子上",
					says: "钩子！姨妈的嗓门都勾不动我。",
				},
				shouji: {
					look: "mobile-phone",
					hint: "大爷手里的手机，拖到梯子上",
					says: [["daye", "拿去！我正好躲躲家族群！"]],
				},
				"8guaizhang": {
					look: walkingStick(100),
					hint: "左边大妈的拐杖，拖到梯子上",
					says: [["dama", "我年轻时也是这么溜的！"]],
				},
				"9shuiguan": {
					look: pipe,
					worn: rung(pipe, 50),
					at: [-570, 200],
					hint: "左边墙上的橙色水管，拖到梯子上",
					says: "水管，谢谢你没漏风声！",
				},
				"10laoshu": {
					look: "mouse",
					at: [-450, 150],
					hint: "点一下左边墙上的洞，里面的老鼠拖到梯子上",
					says: "老鼠：她们也让我唱过“吱”。",
				},
				"11mianbao": {
					look: "bread",
					at: [650, -38],
					hint: "右边小摊的面包，拖到梯子上",
					says: "面包垫脚，软着陆！",
				},
				"12yugang": {
					look: bowl,
					at: [318, -50],
					hint: "她胸前的房卡给楼下的绿门，里面的鱼缸拖到梯子上",
					says: "鱼真幸福，没人让它唱歌。",
				},
				"13she": {
					look: "snake",
					at: [470, 196],
					hint: "右边的绿蛇拖到梯子上，它顺路",
					says: "蛇也在逃：它家亲戚更多！",
				},
				"14chuizi": {
					look: "hammer",
					worn: rung(icon("hammer"), 90),
					hint: "地上的井盖往上划开，工人的锤子拖到梯子上",
					says: [["gongren", "我躲在井下三年了，拿去！"]],
				},
				"15xiguan": {
					look: straw,
					worn: rung(straw, 50),
					at: [18, -372],
					hint: "木箱上杯子里的吸管，拖到梯子上",
					says: "吸管虽细，情谊很粗！",
				},
				"18siwa": {
					look: stockings("purple"),
					onto: ["ladder", "way"],
					at: [690, 440],
					plays: climb,
					says: "丝袜……脱丝了！啊——",
				},
				"12menka>12door": { look: card },
				dong: { by: "tap" },
				"14jinggai": { by: "up" },
				girl1: { by: "tap", says: "嘘！别喊我，一喊又要我唱！" },
				dama: { by: "tap", says: [["dama", "唱吧唱吧，早唱早吃饭！"]] },
				daye: { by: "tap", says: [["daye", "当年我躲唱歌，躲成了马拉松冠军。"]] },
				yima: { by: "tap" },
				"her microphone": { by: "tap" },
				xiang_zi: { by: "tap" },
				lan_zi: { by: "tap" },
				lu_zhang: { by: "tap" },
				"12door": { by: "tap" },
			},
			voices: {
				girl1: "girl",
				daye: "oldMan",
				dama: "oldWoman",
				gongren: "man",
				yima: "woman",
				biaogu: "woman",
			},
			lines: {
				1: ["yima", "来，唱一个！\n别害羞！"],
				22: ["girl1", "房卡踩断了，我睡哪儿？"],
				23: ["girl1", "我晾的丝袜？一拉就脱丝，撑不住我！"],
				24: ["girl1", "别动！那箱是姨妈的唱片，一碰就响！"],
				25: ["girl1", "篮子有洞，一踩就漏。"],
				26: ["gongren", "路障留着！再掉下来一个，井里住不下。"],
				27: ["girl1", "锁着呢！里面有水声……"],
				28: ["yima", "话筒不借！我后面还有三十首！"],
				20: ["girl1", "自由啦！谁也别想让我唱歌！"],
				21: ["biaogu", "哎哟，来得正好！楼下也等着听呢！"],
			},
		}),
	};
});
