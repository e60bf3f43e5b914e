import { Label } from "../../engine";
import { Level4210 } from "../../game/subLevelCode4/Level4210";
import {
	adore,
	ail,
	cheer,
	dance,
	greet,
	laugh,
	motion,
	phone,
	point,
	posing,
	push,
	rage,
	shiver,
	shock,
	sulk,
	sweat,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { at, line, markup, oval, picture, resized } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crow, table } from "../kit/things";
import { smallStool } from "../kit/things/smallStool";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { group, Thing, thing } from "../scene/thing";

export default level(Level4210, () => {
	/** What the restaurant is known for. */
	const served = picture(
		"sweet potato on a plate",
		150,
		70,
		() =>
			oval(75, 54, 72, 15, "#c9d4e2") +
			oval(75, 50, 72, 15, "#f6f9fc") +
			oval(75, 50, 52, 9, "#dfe7f0") +
			at(18, 42, markup(icon("roasted-sweet-potato", 84)), 1, -52),
	);

	/** Six sweet potatoes sing in three voices. */
	const rumble = picture({ name: "notes from the belly", shines: null, flies: true }, 420, 230, () =>
		[0, 1, 2]
			.map((i) =>
				line(
					`M${120 - i * 38} ${70 - i * 12}Q${90 - i * 42} 120 ${120 - i * 38} ${170 + i * 12}M${300 + i * 38} ${70 - i * 12}Q${330 + i * 42} 120 ${300 + i * 38} ${170 + i * 12}`,
					["#ff7a3d", "#ff9d4a", "#ffc46b"][i],
					11 - i * 2,
				),
			)
			.join(""),
	);

	const rumbling = new Thing("")
		.size(260, 120)
		.at(78, 30)
		.turned(12)
		.tinted(0xff7a3d)
		.with(Label, { text: "噗噗噗！", size: 72, outline: { color: 0xffffff, width: 12 } });

	return {
		row: {
			configId: 4210,
			levelName: "什么声音",
			title: "相亲时“噗”了一声！\n帮她找借口",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4210, {
			place: restaurant({ time: "dusk", without: ["tables"] }),
			things: (acts) => [
				group("saying", motto("食不言，坐不响", "old")),
				nearer(
					person(
						"nv1",
						"woman-red-hair",
						{ clothes: "overalls", top: "mint" },
						{
							idle: posing(
								{ handL: [72, 42], handR: [60, 186], lean: 4, head: 5 },
								{ face: "sly", looks: "right" },
							),
							...acts("nv1"),
							// Past her friend, so that her face is seen.
							"4210_1": posing(
								{ handL: [72, 42], handR: [84, 160], lean: 6, head: 0 },
								{ face: "sly", looks: "right" },
							),
							"4210_15": ail,
						},
					)
						.at(-304, -150)
						.scaled(0.8),
					1.12,
				),
				nearer(thing("", resized(smallStool, 1.7)).at(-138, -196), 1.12, -270),
				nearer(
					person(
						"nv2",
						"woman",
						{ clothes: "frock", top: "purple", pose: "sits" },
						{
							idle: posing(
								{ handL: [34, 50], handR: [34, 44], lean: 9, head: -12 },
								{ face: "desperate", watches: "down right" },
							),
							...acts("nv2"),
							"4210_1": sweat,
							// No higher than her words hang.
							fang_pi: motion(0.8, { face: "shocked" }, (share) => ({
								up: 40 * Math.sin(Math.PI * share),
								handL: [66, 168],
								handR: [118, 196],
							})),
						},
						{ coat: { clothes: "tunic", top: "beige" } },
					)
						.at(-138, -270)
						.scaled(1.26),
					1.12,
				),
				nearer(
					person(
						"nan",
						"man",
						{ clothes: "suit", top: "navy", pose: "sits" },
						{
							idle: posing(
								{ handL: [20, 140], handR: [16, 134], lean: -2, head: -8 },
								{ face: "loving", watches: "left" },
							),
							"4210_12": shock,
							"4210_13": think,
							"4210_14": laugh,
						},
					)
						.at(244, -262)
						.scaled(1.18),
					1.12,
				),
				thing("pi", icon("dashing-away", 130)).at(-200, -170).hidden(),
				thing("pi2", icon("dashing-away", 130)).at(275, -170).hidden(),
				thing("table", table({ width: 400, height: 150, cloth: "#ffffff" })).at(160, -186),
				thing("", served).at(150, -88),
				group("rumble", thing("", rumble).at(-106, -130), rumbling),
				grabber(),
			],
			tray: {},
			speaker: "nv2",
			items: {
				knot: {
					look: "knot",
					plays: greet({ side: "left" }),
					lands: { at: [-318, -262], size: 92 },
					hint: "蓝绳子给紫裙姑娘，帮她甩锅",
					says: "是……是跳绳！甩得太快，破音了。",
				},
				snail: {
					look: "snail",
					plays: point,
					lands: { at: [-6, -82], size: 66 },
					hint: "蜗牛给她：能背壳，就能背锅",
					says: "是蜗牛！时速两米，还非要急刹车。",
				},
				plant: {
					look: "potted-plant",
					plays: adore,
					lands: { at: [58, -66], size: 104 },
					hint: "盆栽给她，它不会说“不是我”",
					says: "它在长个子！噗，又高了一厘米。",
				},
				snake: {
					look: "snake",
					plays: shiver,
					lands: { at: [292, -62], size: 116 },
					hint: "蛇给她，它本来就会“嘶”",
					says: "是蛇！嘶——它感冒了，今天唱低音。",
				},
				web: {
					look: "spider-web",
					plays: dance,
					lands: { at: [-262, 372], size: 130 },
					hint: "蜘蛛网给她，蜘蛛正好不在家",
					says: "蜘蛛在弹琴，断了根弦！曲名《网事随风》。",
				},
				trumpet: {
					look: "trumpet",
					plays: cheer,
					hint: "小号给她，声音最像",
					says: "我在练小号！练了三年，就会这一个音。",
				},
				balloon: {
					look: "balloon",
					plays: push,
					lands: { at: [60, 470], size: 120 },
					hint: "气球给她，一松手就漏气",
					says: "气球漏气了！你看，它飞走了，证据没了。",
				},
				phone: {
					look: "mobile-phone",
					plays: phone,
					onto: ["nv1", "nv2"],
					hint: "手机给她，就说来电话了",
					says: [["nv1", "喂？对对，是我的铃声，新换的，叫《噗》。"]],
				},
				coat: {
					look: "coat",
					plays: sulk,
					hint: "外衣给她，就说线开了",
					says: "外衣开线了！……绝对不是中午吃多了。",
				},
				stormCloud: {
					look: "cloud-with-lightning",
					plays: shock,
					lands: { at: [-150, 502], size: 104 },
					hint: "带闪电的云给她，天上先响的",
					says: "打雷了！快回家收衣服，快！",
				},
				wuya: {
					look: crow(),
					plays: rage,
					lands: { at: [89, 346], size: 106, on: "nan", part: "body" },
					says: "乌鸦？不行，它什么都往外说！",
				},
			},
			voices: { nv1: "woman", nv2: "girl", nan: "man" },
			lines: {
				33: ["nv2", "乌鸦？它什么都往外说！"],
				1: ["nv1", "他来了！你中午吃了几个红薯？"],
				2: ["nv2", "……六个。"],
				3: ["nan", "咦？什么声音？"],
				4: ["nv2", "快，随便给我一样东西，我要赖给它！"],
				19: effect("spring", "4210_grows"),
				16: ["nan", "它说：“六个！六个红薯！”"],
				17: ["nan", "太好了，我也忍了半天……噗——"],
				18: ["nv1", "……谁去开一下窗？"],
				31: ["nan", "给我的？……我没响呀。"],
				32: ["nv1", "给她！响的又不是我。"],
			},
		}),
	};
});
