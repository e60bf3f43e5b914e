import { Level4243 } from "../../game/subLevelCode4/Level4243";
import { combined } from "../kit/combined";
import { adore, breathe, motion, portrait, posing, shock, swing } from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { bulb, onCord } from "../kit/onCord";
import { pair } from "../kit/pair";
import { room } from "../kit/places";
import { at, box, cutTo, disc, faint, hang, line, markup, picture, shape } from "../kit/shapes";
import { cupboard, door, lantern } from "../kit/things";
import { clothesPile } from "../kit/things/clothesPile";
import { level } from "../level";
import { paperMotto } from "../scene/motto";
import { person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { area, thing } from "../scene/thing";

export default level(Level4243, () => {
	const GOWN = { clothes: "frock", top: "red", bottom: "red", trim: "gold" } as const;

	const laundry = clothesPile(190, 110, "#5f86b8", "#e9eef5", "#d9707c");
	/** A drawer that has never been shut, and what is in it. */
	const drawer = (name: string, inside: string) =>
		picture(
			name,
			170,
			130,
			() =>
				box(8, 58, 154, 34, "#8a6c56", 4) +
				inside +
				box(0, 76, 170, 50, "#f4e7d3", 8) +
				box(60, 94, 50, 9, "#c4a98c", 4),
		);
	/** One of them has nearly got away. */
	const socks = drawer("drawer with old socks", hang(icon("socks", 96), 62, 46));
	const gift = drawer("drawer with a present", hang(icon("wrapped-gift", 96), 85, 44));

	const cat = icon("black-cat", 130);
	/** It has slid down a little since it was thrown there. */
	const pizza = picture(
		{ name: "pizza on the wall", flat: true },
		150,
		330,
		() =>
			// It leaves a trail of sauce on its way down.
			faint(
				0.9,
				shape(
					"M26 70Q8 40 44 36Q52 8 84 20Q118 8 122 40Q150 58 126 84Q116 100 112 128Q108 176 110 214Q76 236 46 214Q46 166 42 128Q20 108 26 70z",
					"#d9603f",
				) +
					line("M34 100Q30 130 33 158M124 92Q128 116 124 140", "#d9603f", 10) +
					disc(10, 26, 7, "#d9603f") +
					disc(142, 22, 6, "#d9603f"),
			) +
			// The cheese holds on to the wall.
			shape(
				"M40 92Q76 74 112 92Q106 108 100 112Q94 150 106 200L92 206Q82 150 84 116Q76 110 70 118Q70 160 74 204L60 206Q58 150 56 114Q44 108 40 92z",
				"#ffd766",
			) +
			line("M46 98Q76 84 106 96M63 122Q63 160 66 196M91 118Q90 156 98 192", "#fff0b0", 4) +
			at(84, 236, hang(icon("pizza", 130), 0, 0), 1, 16),
	);
	/** The crown, and what has been hanging in her hair all day. */
	const crown = picture("crown with noodles", 240, 330, () =>
		[
			at(60, 105, markup(icon("crown", 120))),
			...[0, 14, 28].map((x) =>
				line(`M${198 - x} 204q18 26 0 52t0 52t${x / 2} 44`, x === 14 ? "#ffe08a" : "#f7c24a", 8),
			),
		].join(""),
	);

	/** He can hardly wait. */
	const waiting = picture("door with the bridegroom behind its pane", 270, 590, () =>
		[
			markup(door({ width: 270, height: 590 })),
			box(44, 62, 182, 210, "#fff3dc", 20),
			cutTo(
				54,
				72,
				162,
				190,
				box(0, 0, 162, 190, "#a9dcf6") + at(-14, 26, markup(portrait("man", 190, { face: "happy" }))),
			),
		].join(""),
	);

	/** One arm against the door, and both feet against the floor. */
	const holdsShut = motion(0.9, { face: "shocked" }, (share, _, length) => ({
		x: 3 * swing(share, length, 0.15),
		free: { glance: "left", fixed: true },
		lean: 10,
		head: -4,
		handL: [166, 150],
		handR: [74, 190],
		legL: -12,
		legR: 18,
	}));

	return {
		row: {
			configId: 4243,
			levelName: "接亲的到门口了",
			title: "新娘还穿着睡衣！收拾11处，最后才开门",
			time: 180,
			tipType: "E",
		},
		...spotScene(Level4243, {
			place: room({ plain: true, wall: "#b9d8d6", only: [], ownLamp: true }),
			things: [
				paperMotto("还早还早", -46),
				improves("deng", onCord(bulb), onCord(lantern({ height: 170 })))
					.at(60, 400)
					.inSight(),
				improves("qiang", pizza, icon("red-heart", 130)).at(250, 280),
				improves("men", waiting, door({ width: 270, height: 590, open: true })).at(-226, -130),
				area("who is at the door", -226, 290, 160, 200).inSight(),
				thing("", cupboard({ width: 212, height: 200, drawers: true, color: "#f0c79a" })).at(262, -40),
				improves(
					"zhong",
					icon("alarm-clock", 90),
					combined(icon("radio", 110), [icon("musical-notes", 60), 30, 34]),
				).at(192, 54),
				exchanged("hua", "cactus", "rose", 262, 54, 90),
				exchanged("can_zhuo", "steaming-bowl", "clinking-glasses", 328, 54, 86),
				improves("chuang", socks, gift).at(266, -82),
				improves(
					"dui",
					laundry,
					combined(laundry, [icon("red-envelope", 90), -34, 4], [icon("red-envelope", 90), 38, -4]),
				).at(284, -258),
				person(
					"xinlang",
					"man",
					{ clothes: "suit", top: "black", holds: icon("bouquet", 100) },
					{ idle: breathe({ face: "loving" }), "4243_13": breathe({ face: "startled" }) },
				)
					.at(-236, -200)
					.scaled(1.12)
					.hidden(),
				person(
					"banlang",
					"man-curly-hair",
					{ clothes: "suit", top: "navy", holds: icon("red-envelope", 90) },
					{ "4243_14": shock({ thing: null }) },
				)
					.at(-326, -196)
					.scaled(1)
					.hidden(),
				// It has heard who is at the door.
				improves("mao", cat, combined(cat, [icon("ribbon", 56), -30, 4])).at(-146, -280),
				person(
					"xinniang",
					"woman",
					{ clothes: "tunic", top: "sky", pattern: "dots", shoes: "pink" },
					{
						"4243_10": adore(),
						// Once she is dressed there is still something to do beside her.
						"4243_11": posing({ handL: [116, 66], handR: [30, 92], lean: 8 }, { face: "happy" }),
						"4243_12": posing({ handL: [96, 214], handR: [30, 92], lean: 8, head: 4 }, { face: "laughing" }),
						idle: holdsShut,
						"4243_14": adore({ face: "shy" }),
					},
					{
						tou: { hat: icon("crown", 120) },
						yi_fu: { ...GOWN, pattern: undefined },
						xie: { shoes: "red" },
						mian_tiao: { hat: { ...crown, air: 105 } },
					},
				)
					.at(76, -284)
					.scaled(1.34),
			],
			tray: { columns: 6 },
			speaker: "xinniang",
			spots: {
				1: {
					look: "wrapped-gift",
					onto: "chuang",
					hint: "礼物盒拖到抽屉里的臭袜子",
					says: "袜子收起来！……这是哪年的？",
				},
				2: {
					look: "red-paper-lantern",
					onto: "deng",
					hint: "红灯笼拖到吊着的灯泡",
					says: "挂上红灯笼，气色都好了。",
				},
				3: { look: "ribbon", onto: "mao", hint: "蝴蝶结给地上的猫", says: "你当伴娘，不许抓新郎！" },
				4: {
					look: "red-heart",
					onto: "qiang",
					hint: "红心拖到墙上的披萨",
					says: "披萨摘下来……为什么会在墙上？",
				},
				5: {
					look: combined(
						icon("red-envelope", 66),
						[icon("red-envelope", 66), -24, 6],
						[icon("red-envelope", 66), 24, -6],
					),
					onto: "dui",
					hint: "红包拖到右下角的脏衣服堆",
					says: "红包一盖，谁还看衣服？",
				},
				6: {
					look: "clinking-glasses",
					onto: "can_zhuo",
					hint: "两只酒杯拖到柜子上的泡面",
					says: "交杯酒！泡面待会儿再吃。",
				},
				7: { look: "rose", onto: "hua", hint: "玫瑰拖到柜子上的仙人掌", says: "玫瑰！仙人掌去送给伴郎。" },
				8: {
					look: "musical-notes",
					onto: "zhong",
					hint: "音符拖到柜子上的闹钟",
					says: "闹钟，你终于可以下班了。",
				},
				9: { look: "crown", onto: "xinniang", hint: "金冠给新娘，戴头上", says: "头发没洗，凤冠来凑！" },
				10: {
					look: laidOut(GOWN),
					onto: "xinniang",
					hint: "红礼服给新娘，换下睡衣",
					says: "穿上啦！睡衣……还在里面。",
				},
				11: {
					look: pair("high-heeled-shoe"),
					onto: "xinniang",
					hint: "高跟鞋给新娘，换下拖鞋",
					says: "鞋！一只在床下，一只在猫那儿。",
				},
				12: {
					look: "key",
					onto: "men",
					hint: "其他都收拾好了，最后把钥匙拖到门上",
					says: "来啦来啦！进来吧！",
				},
			},
			voices: { xinniang: "woman", xinlang: "man" },
			lines: {
				24: ["xinniang", "先别开！还没收拾好呢！"],
				1: ["xinniang", "什么？接亲的不是下午吗？！"],
				2: ["xinniang", "先别开门！给我五分钟！"],
				25: ["xinniang", "这么大一堆，盒子哪装得下？"],
				26: ["xinniang", "红包跟臭袜子放一起？不要！"],
				15: ["xinlang", "对不起，走错门了……咦，老婆？"],
				16: ["xinlang", "哇！……你头上怎么挂着面条？"],
				17: ["xinniang", "这叫……面纱！"],
				18: ["xinniang", "今天该他给我红包！"],
				19: ["xinniang", "现在没空拆礼物！"],
				20: ["xinniang", "太小了！我头可不小！"],
				21: ["xinniang", "花摆着才好看！"],
				22: ["xinniang", "我的心早给他了！"],
				23: ["xinniang", "桌上只有泡面，怎么喝？"],
			},
		}),
	};
});
