import type { Picture } from "../../engine";
import { Level4030 } from "../../game/subLevelCode4/Level4030";
import { cheer, climb, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { facade } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, resized, shape, times } from "../kit/shapes";
import { balcony, crack, crate, door, hole, houseWindow, trafficLight } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { bareRails, way } from "../scene/way";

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
const ladderShade = picture("shade of a foot", 56, 16, () => faint(0.4, oval(28, 8, 27, 7, "#2b1f2c")));
const pipe = picture(
	"water pipe",
	50,
	230,
	() =>
		box(15, 0, 20, 230, "#8fa5b5", 4) + box(6, 40, 38, 18, "#6f8596", 5) + box(6, 170, 38, 18, "#6f8596", 5),
);
const lid = (open: boolean) =>
	picture(
		`manhole ${open}`,
		170,
		70,
		() =>
			oval(85, 38, 82, 30, open ? "#3d3643" : "#6b6470") +
			(open ? "" : oval(85, 34, 70, 24, "#8a8290") + line("M40 34h90M85 16v36", "#6b6470", 6)),
	);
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
const awning = picture("awning", 350, 80, () =>
	times(7, (i) => shape(`M${i * 50} 0h50v52q-25 30 -50 0z`, i % 2 ? "#fffaf0" : "#e8604c")),
);
/** A long thing as a rung: it lies across the ladder. */
const rung = (thing: Picture, turn: number) =>
	picture(`${thing.name} as a rung`, 100, 100, () =>
		at(50, 50, hang(thing, 0, 0, 104 / Math.max(thing.width, thing.height)), 1, turn),
	);
const light = resized(trafficLight({ light: "red" }), 0.76);
const ladder = [14, [8, 62], [0, -33.4]] as const;
const firstRung = picture(
	"whole rung",
	116,
	18,
	() => box(0, 0, 116, 18, "#8f5a2c", 7) + box(0, 0, 116, 10, "#d99a58", 5),
);
const shop = { width: 150, height: 250, color: "#4f9d9a" };
const card = icon("identification-card", 70);

export default level(Level4030, () => ({
	row: {
		configId: 4030,
		levelName: "逃离危险",
		title: "亲戚非要她唱一首，快溜！\n拿东西给她搭梯子",
		time: 150,
		tipType: "E",
	},
	card: { at: [-110, 400], width: 500 },
	...itemScene(Level4030, {
		place: facade({ only: [], time: "dusk", wall: "#a8c8d8", floor: "#a5a0ab" }),
		things: () => [
			thing("", houseWindow({ width: 190, height: 230, time: "dusk", behind: "cat", flowers: true })).at(
				-235,
				705,
			),
			thing("", houseWindow({ width: 190, height: 230, time: "dusk", behind: "plant", color: "#9fd0c4" })).at(
				195,
				705,
			),
			thing("", houseWindow({ width: 250, height: 290, lit: true, behind: "lamp", color: "#f4b8b0" })).at(
				-245,
				372,
			),
			person(
				"yima",
				"woman-curly-hair",
				{ clothes: "frock", top: "red", holds: icon("microphone", 130) },
				{
					idle: posing(
						{ handL: [72, 42], handR: [116, 176], lean: -12 },
						{ watches: "right", face: "happy" },
					),
				},
			)
				.at(-232, 108)
				.scaled(0.98),
			twoLooks("12door", door(shop), door({ ...shop, open: true })).at(262, 306),
			thing("", balcony({ width: 210, height: 90 })).at(262, 205),
			twoLooks("dong", crack({ width: 90, height: 90 }), hole({ broken: true, width: 110, height: 90 })).at(
				-92,
				48,
			),
			thing("", kiosk).at(222, -40),
			thing("", awning).at(222, 122),
			thing("", street).at(205, -566),
			thing("", ladderShade).at(-28, -396),
			thing("", ladderShade).at(46, -396),
			bareRails(18, [8, 196], [0, -33.4]),
			way(...ladder).inSight(),
			person(
				"daye",
				"old-man",
				{ clothes: "shirt", top: "sky" },
				{ idle: posing({ handL: [26, 160], lean: -5, head: 6 }, { watches: "up", face: "startled" }) },
				{ shouji: { holds: icon("mobile-phone", 74) } },
			)
				.at(-92, -390)
				.scaled(0.98),
			person(
				"dama",
				"old-woman",
				{ clothes: "tunic", top: "purple" },
				{ idle: posing({ handL: [96, 84], lean: -3, head: -6 }, { watches: "up right", mouth: "grin" }) },
				{ guaizhang: { holds: icon("white-cane", 130) } },
			)
				.at(-258, -396)
				.scaled(0.98),
			twoLooks("14jinggai", lid(false), lid(true)).at(112, -404),
			person(
				"gongren",
				"man-construction-worker",
				{ clothes: "overalls", top: "orange", shadow: false },
				{},
				{ chuizi: { holds: icon("hammer", 170) } },
			)
				.at(112, -429)
				.scaled(0.5)
				.hidden(),
			thing("lu_zhang", icon("construction", 130)).at(112, -414).hidden(),
			person(
				"biaogu",
				"woman-red-hair",
				{ clothes: "gown", top: "purple", holds: icon("microphone", 110) },
				{ idle: cheer },
			)
				.at(268, -440)
				.scaled(0.95)
				.hidden(),
			thing("", balcony({ width: 470, height: 110 })).at(-140, 150),
			// It leans on the railing, and she is already on its other side.
			bareRails(4, [8, 210], [0, -33.4]).called("top of the ladder"),
			// The only whole rung: she stands on it.
			thing("", firstRung).at(8, 78),
			person(
				"girl1",
				"girl",
				{ clothes: "frock", top: "yellow", shadow: false },
				{
					idle: posing(
						{ handL: [78, 22], handR: [72, 216], lean: -12, head: -6, legL: -8, legR: 8 },
						{ face: "fearful", watches: "left" },
					),
					climb,
					cheer,
					shock,
				},
				{ menka: { wears: card } },
			)
				.at(8, 84)
				.scaled(0.94)
				// Pieces can be laid down before her as well.
				.holding(area("ahead", 70, -40, 330, 300)),
			thing("", crate({ width: 150, height: 84, style: "wood" })).at(-160, -490),
			thing("", icon("basket", 150)).at(-305, -462),
		],
		speaker: "girl1",
		onto: ["girl1", "ahead"],
		items: {
			"2honglvdeng": {
				look: light,
				worn: rung(light, 50),
				at: [326, -262],
				hint: "路口的灯，红的也能踩",
				says: "红灯停……我不停！",
			},
			"3banmaxian": {
				look: zebra,
				at: [214, -474],
				hint: "马路上白白的那几条",
				says: "斑马线竖起来，就是梯子！",
			},
			"4huanggua": {
				look: "cucumber",
				at: [-305, -418],
				hint: "菜篮子里绿绿的",
				says: "黄瓜脆，轻点踩……咔嚓！",
			},
			"5lachang": { look: "hot-dog", at: [126, -40], hint: "闻着香，踩着油", says: "香肠！走一步，饿一步。" },
			"6gouzi": { look: "hook", at: [222, 44], hint: "挂香肠的那个", says: "钩子！姨妈的嗓门都勾不动我。" },
			shouji: {
				look: "mobile-phone",
				hint: "大爷手里发光的",
				says: [["daye", "拿去！我正好躲躲家族群！"]],
			},
			"8guaizhang": {
				look: "white-cane",
				hint: "大妈的第三条腿",
				says: [["dama", "我年轻时也是这么溜的！"]],
			},
			"9shuiguan": {
				look: pipe,
				worn: rung(pipe, 50),
				at: [140, 330],
				hint: "墙上直直的那根",
				says: "水管，谢谢你没漏风声！",
			},
			"10laoshu": {
				look: "mouse",
				at: [-92, 48],
				hint: "点点墙上的裂缝",
				says: "老鼠：她们也让我唱过“吱”。",
			},
			"11mianbao": { look: "bread", at: [312, -38], hint: "软软的，踩着像云", says: "面包垫脚，软着陆！" },
			"12yugang": {
				look: bowl,
				at: [262, 262],
				hint: "她身上有张卡，能开门",
				says: "鱼真幸福，没人让它唱歌。",
			},
			"13she": {
				look: "snake",
				at: [140, 192],
				hint: "路过的那条绿带子",
				says: "蛇也在逃：它家亲戚更多！",
			},
			"14chuizi": {
				look: "hammer",
				worn: rung(icon("hammer"), 90),
				hint: "把井盖往上掀",
				says: [["gongren", "我躲在井下三年了，拿去！"]],
			},
			"15xiguan": {
				look: "cup-with-straw",
				at: [-184, -406],
				hint: "喝奶茶用的",
				says: "吸管虽细，情谊很粗！",
			},
			"18siwa": { look: "spider-web", at: [338, 470], plays: climb, says: "这根丝……是蜘蛛的！啊——" },
			"12menka>12door": { look: card, at: [-40, 285] },
			dong: { by: "tap" },
			"14jinggai": { by: "up" },
			girl1: { by: "tap", says: "嘘！别喊我，一喊又要我唱！" },
			dama: { by: "tap", says: [["dama", "唱吧唱吧，早唱早吃饭！"]] },
			daye: { by: "tap", says: [["daye", "当年我躲唱歌，躲成了马拉松冠军。"]] },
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
			1: ["dama", "来，唱一个！\n别害羞！"],
			20: ["girl1", "自由啦！谁也别想让我唱歌！"],
			21: ["biaogu", "哎哟，来得正好！楼下也等着听呢！"],
		},
	}),
}));
