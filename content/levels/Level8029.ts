import { Label } from "../../engine";
import { Level8029 } from "../../game/subLevelCode8/Level8029";
import { cheer, cry, eat, keeping, laugh, portrait, posing, run, shiver, shock, talk } from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, dark, disc, hang, light, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { carpet, longArm, table } from "../kit/things";
import { otherWay, turned } from "../kit/turned";
import { level } from "../level";
import { person } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { higher } from "../scene/tall";
import { Thing, thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level8029, () => {
	const chicken = icon("poultry-leg", 150);
	const glass = box(0, 0, 190, 220, "#e0b27a", 90) + box(12, 12, 166, 196, "#d5f0fb", 80);
	const mirror = picture(
		{ name: "mirror", furnishes: true },
		190,
		220,
		() => glass + line("M44 120L104 50M62 146L136 60", "#ffffff", 10),
	);
	/** Grandmother brushes her teeth. */
	const inMirror = picture(
		"grandmother in the mirror",
		190,
		220,
		() =>
			glass +
			hang(portrait("old-woman", 130), 95, 120) +
			hang(turned(otherWay(icon("toothbrush", 60)), -90), 118, 165),
	);
	/** Mother waters the flowers, with a white mask on her face. */
	const atWindow = picture(
		{ name: "mother at the window", flat: true },
		190,
		350,
		() =>
			shape("M44 350Q44 190 68 170H122Q146 190 146 350z", "#f7a8bf") +
			hang(portrait("woman", 170), 95, 100) +
			oval(95, 112, 50, 56, "#ffffff") +
			[76, 114].map((x) => disc(x, 104, 9, "#3d2417") + disc(x + 3, 101, 3, "#ffffff")).join("") +
			line("M78 134Q95 152 112 134", "#e2583f", 7),
	);
	const dragonFruit = picture(
		"dragon fruit",
		110,
		110,
		() =>
			times(6, (i) => at(55, 60, shape("M-10 -30L0 -58L10 -30z", "#7ec850"), 1, i * 60)) +
			oval(55, 60, 42, 46, "#e8408c") +
			oval(55, 60, 31, 35, "#c2185f") +
			times(9, (i) => disc(38 + (i % 3) * 17, 44 + Math.floor(i / 3) * 16, 3, "#3a1530")),
	);

	/** One sits well on it, and near the ground. */
	const pouf = (color: string) =>
		picture(`pouf ${color}`, 240, 120, () =>
			[
				box(4, 20, 232, 96, dark(color, 0.22), 40),
				box(4, 8, 232, 84, color, 40),
				line("M40 22Q30 60 44 92M120 14V92M200 22Q210 60 196 92", dark(color, 0.2), 5),
				oval(120, 22, 96, 12, light(color, 0.25)),
			].join(""),
		);

	return {
		row: {
			configId: 8029,
			levelName: "鬼故事接龙",
			title: "弟弟胆子小！\n把鬼故事接得不吓人",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8029, {
			place: livingRoom({ time: "night", ownLamp: true, without: ["carpet", "lamp", "picture"] }),
			things: [
				higher(thing("", mirror).at(16, 438).scaled(0.95).tinted(0x8d84b4), 130),
				higher(thing("told4", inMirror).at(16, 438).scaled(0.95), 130).hidden(),
				thing("told6", atWindow).at(260, 324).scaled(0.66).inSight().hidden(),
				thing("told5", icon("dog", 130)).at(112, -66).hidden(),
				person(
					"song",
					"man",
					{
						clothes: "shirt",
						top: "red",
						hat: billedCap(),
						holds: icon("takeout-box", 110),
						holdsIn: "left",
					},
					{ say: talk },
				)
					.at(222, -40)
					.scaled(1.34)
					.hidden(),
				thing("", carpet({ width: 780, height: 170, color: "#8a5fb0" })).at(0, -190),
				[-235, 238].map((x, i) => thing("", pouf(i ? "#e0a04a" : "#4f8fa8")).at(x, -148)),
				person(
					"yeye",
					"old-man",
					{
						clothes: "robe",
						top: "brown",
						pose: "sits",
						holds: icon("folding-hand-fan", 110),
						holdsIn: "left",
					},
					{
						idle: posing(
							{ handL: [70, 66], handR: [142, 130], lean: -4, head: -6 },
							{ face: "sly", watches: "right" },
						),
						say: posing(
							{ handL: [70, 66], handR: [142, 130], lean: -4, head: -6 },
							{ face: "sly", watches: "right", talks: true },
						),
						screams: shock,
					},
				)
					.at(-235, -200)
					.scaled(1.25),
				person(
					"di",
					"boy",
					{ clothes: "tshirt", top: "gold", build: "small", pose: "sits" },
					{
						idle: shiver,
						wrong: shiver({ speed: 2, face: "tearful" }),
						laughs: laugh({ length: 1.3 }),
						screams: cry,
						flees: run,
						cheers: cheer({ thing: chicken }),
						eats: eat({ thing: chicken }),
					},
				)
					.at(0, -205)
					.scaled(1.25),
				person(
					"jie",
					"girl",
					{ clothes: "frock", top: "pink", pose: "sits" },
					{
						idle: posing(
							{ handL: [58, 118], handR: [40, 50], lean: 4, head: 5 },
							{ watches: "left", mouth: "grin" },
						),
						// Her little brother's face is in the way.
						say: keeping(talk(), { handL: [44, 62] }),
						screams: shock,
					},
				)
					.at(238, -200)
					.scaled(1.2),
				thing("told8", icon("shopping-bags", 96)).at(-116, -110).hidden(),
				// All that the ghost has brought lies on a low table, in the light of the candle.
				thing("", table({ width: 320, height: 64, color: "#a8683f" })).at(14, -206),
				thing("told1", icon("poultry-leg", 76)).at(-100, -144).hidden(),
				thing("told3", icon("soft-ice-cream", 80)).at(54, -138).hidden(),
				thing("", shining(icon("candle", 100), { ...LAMPLIGHT, reach: 900 })).at(104, -130),
				thing("told7", dragonFruit).at(148, -148).scaled(0.7).hidden(),
				thing("told2", icon("thong-sandal", 74)).at(-196, -206).turned(80).hidden(),
				thing("hand", longArm("#e8ecf7", "claws", "#ffffff"))
					.anchor(0.5, 0.1)
					.at(0, 1360)
					.above(25),
				veil("zhua", "#17122b", 0)
					.above(24)
					.holding(new Thing("zi").size(700, 120).tinted(0xfff3b0).with(Label, { text: "", size: 88 })),
			],
			voices: { yeye: "oldMan", jie: "girl", di: "boy", song: "man" },
			asks: "yeye",
			replies: "jie",
			rounds: [
				{
					ask: "半夜十二点，门自己开了，进来一个……",
					replies: [
						["没有影子的人", "一个……没有影子的人……"],
						["送外卖的", "送外卖的！“您的炸鸡到了！”"],
						["没有脸的女人", "一个女人……她没有脸……"],
					],
					smile: "多要双筷子",
				},
				{
					ask: "他的脚步声，咚……咚……咚……",
					replies: [
						["他穿着爸爸的拖鞋", "因为他穿着爸爸的大拖鞋！"],
						["可他没有脚", "可是……他没有脚……"],
						["数到三，他就到了", "一……二……他到你背后了……"],
					],
					smile: "大了三号",
				},
				{
					ask: "他伸出一只冰冷的手……",
					replies: [
						["抓住了弟弟的脚", "抓住了……弟弟的脚……"],
						["那是第三只手", "那是他的……第三只手……"],
						["刚拿过冰淇淋", "因为他刚从冰箱拿了冰淇淋！"],
					],
					smile: "草莓味的",
				},
				{
					ask: "镜子里，忽然多了一个人！",
					replies: [
						["奶奶来刷假牙", "是奶奶！她来刷假牙！"],
						["他在对你笑", "他慢慢地……对你笑了……"],
						["可屋里没有镜子", "可是……屋里根本没有镜子……"],
					],
					smile: "假牙也要美",
				},
				{
					ask: "床底下，传来沙……沙……的声音！",
					replies: [
						["小狗在偷吃薯片", "是小狗！它在偷吃薯片！"],
						["它饿了三百年", "它在床下……饿了三百年……"],
						["你现在低头看看", "你……现在低头看看……"],
					],
					smile: "渣都不剩",
				},
				{
					ask: "一张惨白的脸，贴在窗户上！",
					replies: [
						["这里是十八楼", "可是……这里是十八楼……"],
						["它没有眼睛", "上面……没有眼睛……"],
						["妈妈在敷面膜", "是妈妈！她敷着面膜浇花呢！"],
					],
					smile: "还有十五分钟",
				},
				{
					ask: "它张开了……血红的大嘴！",
					replies: [
						["一口就没了", "一口……就只剩下鞋子……"],
						["刚吃完火龙果", "刚吃完火龙果！你也来一块？"],
						["里面还有一张嘴", "里面……还有一张嘴……"],
					],
					smile: "记得擦嘴",
				},
				{
					ask: "咦？咱家的门……真的开了……",
					replies: [
						["他……来了……", "他……来……了……"],
						["爷爷，您忘关了", "爷爷，您买菜回来，又忘了关门！"],
						["谁也没点外卖啊……", "刚才的外卖……谁也没点啊……"],
					],
					smile: "外面风好大",
				},
			],
			lines: {
				34: ["song", "您好！您的炸鸡到了！"],
				35: ["di", "是我点的！你们怕什么？"],
				33: ["di", "哇——！我要找妈妈！"],
				1001: effect("keyboard", "8029_type"),
				1002: effect("door", "8029_door"),
				1003: effect("steps", "8029_steps"),
			},
		}),
	};
});
