import { Level4269 } from "../../game/subLevelCode4/Level4269";
import { BEHIND, eat, type HeadName, type Look, type Motions, portrait, posing } from "../kit/figures";
import { glow } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { dormitory } from "../kit/places";
import { at, box, cutTo, disc, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { footBack } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4269, () => {
	const lamp = (isOn: boolean) =>
		picture(
			isOn ? "lamp with a bulb" : "lamp without a bulb",
			300,
			260,
			() =>
				(isOn ? glow(150, 130, 148, 126, "#fff0a0", 0.9) : "") +
				line("M150 0V70", "#59606b", 6) +
				shape("M112 70H188L214 126H86z", "#f2a53a") +
				box(134, 120, 32, 18, "#8d97ab", 4) +
				(isOn ? disc(150, 152, 22, "#fffbe0") : ""),
		);
	/** The edge of the upper bed: whoever is behind it is seen to the waist. */
	const RAIL = picture(
		"edge of the upper bed",
		750,
		240,
		() =>
			[14, 700].map((x) => box(x, 160, 36, 80, "#a86c3e", 4)).join("") +
			box(0, 18, 750, 152, "#c98a52", 6) +
			line("M14 118H736", "#a86c3e", 5) +
			box(0, 18, 750, 14, "#e6b27a", 5) +
			times(3, (i) =>
				shape(
					`M${30 + i * 240} 6h200l-8 66q-40 16 -60 2t-66 4t-58 -6z`,
					["#ff9fb4", "#7fb3e6", "#9ad08a"][i],
				),
			),
	);
	const STAND = picture(
		{ name: "phone stand", held: grip() },
		100,
		150,
		() =>
			line("M50 60L16 146M50 60L84 146M50 60V140", "#3a3640", 9) +
			box(30, 34, 40, 26, "#59606b", 6) +
			box(22, 18, 56, 16, "#3a3640", 5),
	);
	const SET_UP = picture(
		"telephone on its stand",
		110,
		250,
		() =>
			line("M55 110L14 246M55 110L96 246M55 110V236", "#3a3640", 9) +
			box(34, 84, 42, 28, "#59606b", 6) +
			at(10, 0, markup(icon("mobile-phone", 90))),
	);
	/** That is what comes of it. */
	const PHOTO = picture({ name: "group photograph", tells: true }, 620, 640, () =>
		[
			box(0, 0, 620, 640, "#ffffff", 10),
			box(30, 30, 560, 500, "#9fd8f0", 4),
			// They lean in from all sides.
			cutTo(
				30,
				30,
				560,
				500,
				(
					[
						["woman", 200, 96, 430, 16],
						["woman-red-hair", 200, 466, 430, -16],
						["girl", 170, 58, 150, 74],
						["woman-blonde-hair", 170, 502, 150, -74],
					] as const
				)
					.map(([who, size, x, y, turn]) => at(x, y, hang(portrait(who, size), 0, 0), 1, turn))
					.join(""),
			),
			at(130, 40, markup(footBack()), 490 / footBack().height),
			// Whatever of them reaches beyond the picture.
			box(0, 0, 30, 640, "#ffffff", 10),
			box(0, 530, 620, 110, "#ffffff", 10),
			line("M150 584Q230 564 300 586T470 580", "#c9ced8", 8),
		].join(""),
	);
	const V_SIGN = { handR: [92, 236], handL: [60, 60] } as const;

	const student = (
		name: string,
		head: HeadName,
		look: Look,
		waits: Motions[string],
		ready: Motions[string],
		skins: Parameters<typeof person>[4] = {},
		more: Motions = {},
	) => person(name, head, { young: true, ...look }, { idle: waits, idle2: ready, ...more }, skins);

	return {
		row: {
			configId: 4269,
			levelName: "宿舍大合影",
			title: "全宿舍要拍一张合影！\n谁还没准备好？帮帮她们",
			time: 180,
			tipType: "E",
		},
		...spotScene(Level4269, {
			place: dormitory({ only: [], plain: true }),
			things: [
				thing(
					"",
					picture("cord of the lamp", 8, 560, () => box(1, 0, 6, 560, "#59606b")),
				).at(0, 820),
				banner("四零四不散", 0, 680, "#d9577a"),
				improves("deng", lamp(false), lamp(true)).at(0, 300),
				student(
					"nv1",
					"woman",
					{ clothes: "tshirt", top: "purple", hat: icon("nest-with-eggs", 130) },
					posing({ handL: [70, 190], handR: [70, 190] }, { face: "worried" }),
					posing(V_SIGN, { face: "happy" }),
					{ combed: { hat: icon("ribbon", 90) } },
				)
					.at(-240, -70)
					.scaled(0.72),
				student(
					"nv2",
					"woman-red-hair",
					{ clothes: "tshirt", top: "green" },
					posing(
						{ handL: [50, 60], handR: [70, 200] },
						{ face: "sad", thing: icon("mirror", 90), looks: "right" },
					),
					posing(V_SIGN, { face: "madeUp" }),
				)
					.at(0, -70)
					.scaled(0.72),
				student(
					"nv3",
					"woman-curly-hair",
					{ clothes: "tshirt", top: "yellow" },
					posing({ head: 18, lean: 5 }, { face: "asleep" }),
					posing(V_SIGN, { face: "startled" }),
				)
					.at(240, -70)
					.scaled(0.72),
				thing("", RAIL).at(0, -35),
				student(
					"nv5",
					"girl",
					{ clothes: "sporty", top: "sky" },
					posing(
						{ handL: [60, 60], handR: [120, 280], lean: -6 },
						{ face: "straining", thing: icon("mobile-phone", 90) },
					),
					posing(V_SIGN, { face: "happy", thing: null }),
				)
					.at(-270, -360)
					.scaled(0.78),
				student(
					"nv7",
					"woman-blonde-hair",
					{ clothes: "frock", top: "pink" },
					posing({ handL: [60, 60], handR: [120, 170], lean: 5 }, { face: "pondering", looks: "right" }),
					posing(V_SIGN, { face: "happy" }),
				)
					.at(300, -360)
					.scaled(0.78),
				student(
					"nv6",
					"woman",
					{ clothes: "sporty", top: "red", hair: "brown" },
					eat({ thing: icon("poultry-leg", 100) }),
					posing(V_SIGN, { face: "content", thing: icon("poultry-leg", 100), side: "left" }),
				)
					.at(146, -365)
					.scaled(0.78),
				student(
					"nv4",
					"woman-white-hair",
					{ clothes: "sporty", top: "orange", hair: "black", shoes: "none" },
					// She has practised this for three years.
					posing({ legR: 112, lean: 10, handL: [120, 160], handR: BEHIND }, { face: "happy" }),
					posing(V_SIGN, { face: "happy" }),
					{ shod: { shoes: "sky" } },
					{ stands: posing({ handL: [60, 60], handR: [60, 60] }, { face: "content" }) },
				)
					.at(40, -380)
					.scaled(0.78),
				thing("shoujijia", SET_UP).at(-160, -280).hidden(),
				veil("shan", "#ffffff").above(17).hidden(),
				thing("zhaopian", PHOTO).at(0, 40).scaled(1.1).above(16).hidden(),
			],
			isFixed: true,
			tray: { columns: 8, cell: 85 },
			speaker: "nv5",
			spots: {
				1: {
					look: "hair-pick",
					onto: "nv1",
					hint: "梳子给头顶鸟窝的姑娘",
					says: [["nv1", "头发梳顺了！鸟也搬走了！"]],
				},
				2: {
					look: "lipstick",
					onto: "nv2",
					hint: "口红给拿着镜子的红发姑娘",
					says: [["nv2", "涂好口红，素颜照准备完毕！"]],
				},
				3: {
					look: "hot-beverage",
					onto: "nv3",
					hint: "咖啡给睡着的姑娘",
					says: [["nv3", "啊？毕业了？……哦，拍照。"]],
				},
				4: { look: "light-bulb", onto: "deng", hint: "灯泡拖到吊灯上" },
				5: {
					look: "thong-sandal",
					onto: "nv4",
					hint: "把踢腿的姑娘往旁边一划，再给她拖鞋",
					says: [["nv4", "穿好鞋了！脚不乱动！"]],
				},
				6: {
					look: STAND,
					onto: "nv5",
					hint: "支架给举着手机的姑娘",
					says: "有支架了！我也能站进来了！",
				},
				7: {
					look: "roll-of-paper",
					onto: "nv6",
					hint: "卷纸给啃鸡腿的姑娘",
					says: [["nv6", "嘴擦干净了！鸡腿也要入镜！"]],
				},
				8: {
					look: "glasses",
					lands: { at: [0, 316], size: 118, on: "nv7", part: "face" },
					onto: "nv7",
					hint: "眼镜给金发姑娘，她找不着镜头",
					says: [["nv7", "看清了！原来镜头在这边！"]],
				},
				nv4: { by: ["left", "right", "up", "down"], anyhow: true },
			},
			voices: {
				nv1: "woman",
				nv2: "woman",
				nv3: "woman",
				nv4: "woman",
				nv5: "girl",
				nv6: "woman",
				nv7: "woman",
			},
			lines: {
				8: ["nv5", "都看镜头！三、二、一！"],
				9: ["nv5", "……谁的脚？！"],
				10: ["nv4", "我腿还抬着呢，穿不上！"],
			},
		}),
	};
});
