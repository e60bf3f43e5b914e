import { Level4034 } from "../../game/subLevelCode4/Level4034";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { cheer, fret, keeping, portrait, posing, pulledDown, shakeHead, shock } from "../kit/figures";
import { flat } from "../kit/flat";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { dressingRoom, restaurant } from "../kit/places";
import { box, disc, dots, hang, line, picture, shape, stand, times } from "../kit/shapes";
import { eyeShadows, leeks, table, windowFrame } from "../kit/things";
import { braids } from "../kit/things/braids";
import { clothesPile } from "../kit/things/clothesPile";
import { toned } from "../kit/toned";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { paperMotto } from "../scene/motto";
import { person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4034, () => {
	const longJohns = picture(
		{ name: "long johns", held: hung() },
		150,
		150,
		() =>
			shape("M50 4H100L122 14L148 78L128 88L106 44V76H44V44L22 88L2 78L28 14z", "#e23b3b") +
			shape("M44 78H106L114 148H86L75 100L64 148H36z", "#c92f2f") +
			line("M4 74L24 84M146 74L126 84M38 140H64M86 140H112M56 6Q75 18 94 6", "#ff8f86", 5),
	);
	/** Red, quilted, with flowers: whoever wears it has a grandmother. */
	const padded = picture(
		{ name: "padded jacket", held: hung() },
		150,
		150,
		() =>
			shape("M46 14H104L146 50L132 98L110 86V138H40V86L18 98L4 50z", "#e23b3b") +
			line("M75 20V136M40 62H110M40 100H110", "#b92c2c", 4) +
			dots("#ffd3e0", 9, [
				[56, 42],
				[95, 42],
				[56, 82],
				[95, 82],
				[56, 120],
				[95, 120],
				[24, 62],
				[126, 62],
			]) +
			line("M52 16Q75 34 98 16", "#fff3da", 9),
	);
	/** Quilted, and down to the ankles. */
	const thick = picture(
		{ name: "padded skirt", held: hung() },
		150,
		150,
		() =>
			shape("M42 14H108L146 132Q75 152 4 132z", "#34528a") +
			line("M32 46Q75 54 118 46M22 76Q75 88 128 76M14 106Q75 122 136 106", "#24396a", 4) +
			line("M60 20L44 138M90 20L106 138", "#24396a", 4) +
			box(40, 6, 70, 16, "#e0a050", 5),
	);
	/** The same round her, from the waist. */
	const skirtOn = picture(
		"padded skirt round her",
		250,
		320,
		() =>
			shape("M68 186Q125 196 182 186L236 300Q125 326 14 300z", "#34528a") +
			line("M50 222Q125 238 200 222M32 260Q125 280 218 260", "#24396a", 4) +
			line("M102 192L84 312M148 192L166 312", "#24396a", 4) +
			shape("M68 182Q125 192 182 182V196Q125 206 68 196z", "#e0a050"),
	);
	/** The big toe has a look at the world. */
	const holed = picture(
		"socks with holes",
		150,
		150,
		() =>
			hang(icon("socks", 150), 75, 75) +
			disc(36, 117, 16, "#a8661f") +
			disc(34, 119, 13, "#ffdcbf") +
			disc(86, 130, 16, "#a8661f") +
			disc(84, 132, 13, "#ffdcbf"),
	);
	const shortSkirt = picture(
		"short skirt",
		150,
		120,
		() =>
			shape("M40 16H110L144 100Q75 122 6 100z", "#46a4fb") +
			line("M56 34L40 104M75 34V110M94 34L110 104", "#2f83d2", 5) +
			box(36, 6, 78, 18, "#6b438b", 6),
	);
	const plaits = braids("#32242a", "#4f3c42");
	/** It has sleeves, and more holes than wool. */
	const laceCoat = picture(
		{ name: "lace coat", held: hung() },
		150,
		150,
		() =>
			shape("M46 14H104L146 50L132 98L110 86V138H40V86L18 98L4 50z", "#d3b9ec") +
			line("M75 20V136", "#a98acb", 4) +
			dots("#fffaf5", 7, [
				[56, 42],
				[95, 42],
				[56, 66],
				[95, 66],
				[56, 92],
				[95, 92],
				[56, 118],
				[95, 118],
				[24, 56],
				[126, 56],
				[22, 78],
				[128, 78],
			]),
	);
	/** She does the shopping with it. */
	const marketBag = picture(
		{ name: "cloth bag with leeks", held: hung(0.1) },
		150,
		170,
		() =>
			hang(leeks(128), 78, 62) +
			line("M46 92Q48 56 75 56Q102 56 104 92", "#b9773c", 8) +
			shape("M22 86H128L136 164Q75 174 14 164z", "#f2d9a0") +
			line("M22 92H128", "#d9b36c", 8) +
			hang(icon("dumpling", 60), 75, 128),
	);
	/** She holds it up by the hook. */
	const onHanger = byHandle(
		picture(
			"dress on a hanger",
			160,
			216,
			() =>
				line("M80 38V24q0 -14 12 -14q12 2 8 14", "#7d879b", 6) +
				line("M50 56L80 38L110 56", "#b9763f", 9) +
				hang(toned(icon("dress", 160), "#ffb52e", 0.8), 80, 132),
		),
		0,
		-0.4,
	);
	/** The first twelve of them. */
	const kneading = picture(
		"table full of dumplings",
		400,
		240,
		() =>
			stand(table({ width: 360, height: 140, cloth: "#e8604c" }), 200, 226) +
			[5, 4, 3]
				.map((many, row) =>
					times(many, (i) => hang(icon("dumpling", 82), 200 + (i - (many - 1) / 2) * 70, 74 - row * 26)),
				)
				.join(""),
	);
	const kitchenWall = restaurant({ only: ["lanterns"], seed: 3 });

	return {
		row: {
			configId: 4034,
			levelName: "见男方家长",
			title: "他爸妈开饺子馆，冬天没暖气！\n8样全得挑对",
			time: 120,
			tipType: "E",
			isAi: 1,
		},
		...selectScene(Level4034, {
			place: dressingRoom(),
			things: (acts) => [
				paperMotto("美丽冻人"),
				group(
					"bj1",
					shadowUnder(240, -306, 320),
					shadowUnder(-262, -314, 290),
					thing("", clothesPile(340, 330, "#5aa7a0", "#f2c063", "#8d7cc4", "#f4ead8")).at(236, -152),
					thing("", clothesPile(320, 270, "#f2c063", "#8d7cc4", "#5aa7a0")).at(-262, -190),
					// What has slid down lies before the heaps, every which way.
					shadowUnder(306, -400, 240),
					shadowUnder(-318, -392, 220),
					thing("", clothesPile(250, 170, "#e8778f", "#f4ead8"))
						.at(306, -322)
						.turned(9),
					thing("", clothesPile(230, 150, "#5aa7a0", "#e8778f"))
						.at(-318, -322)
						.turned(-10),
					thing("", flat(icon("womans-hat", 210), 14)).at(-150, -402),
					[
						[44, -392],
						[104, -418],
					].flatMap(([x, y]) => [
						shadowUnder(x, y - 50, 110),
						thing("", icon("high-heeled-shoe", 120)).at(x, y),
					]),
				),
				group(
					"bj2",
					thing("", kitchenWall),
					thing("", windowFrame({ style: "lattice", snow: true }))
						.at(136, 310)
						.scaled(0.85),
				).hidden(),
				person("gong_gong", "old-man", { clothes: "apron", top: "white" }, { idle2: cheer, idle3: shakeHead })
					.at(-300, -170)
					.scaled(0.92)
					.hidden(),
				person("ma_ma", "old-woman", { clothes: "apron", top: "red" }, { idle2: cheer, idle3: shock })
					.at(-136, -170)
					.scaled(0.92)
					.hidden(),
				person("nan_2", "man-curly-hair", { clothes: "shirt", top: "sky" }, { idle: fret, glad: cheer })
					.at(306, -170)
					.scaled(0.95)
					.hidden(),
				nearer(
					person(
						"nv_1",
						"woman",
						{ clothes: "tunic", top: "sky" },
						{
							...acts("nv_1"),
							idle: posing(
								{ handL: [10, 104], handR: [108, 198], lean: 4, head: -4 },
								{ face: "worried", looks: "right", thing: onHanger },
							),
							"sets off": posing({ handL: [22, 132], handR: [92, 58] }, { face: "happy" }),
							// What she brings leaves her face free.
							idle_gan_ga: keeping(shock(), { handR: [84, 30] }),
						},
						{
							toufa1: { head: "woman-curly-hair" },
							toufa2: { hat: pulledDown(plaits, 190) },
							dadi1: { clothes: "swimsuit", top: "#44911b", trim: "yellow" },
							dadi2: { clothes: "shirt", top: "red", bottom: "red" },
							waitao1: { clothes: "shirt", top: "#d3b9ec", trim: "#fffaf5", pattern: "dots" },
							waitao2: { clothes: "shirt", top: "red", pattern: "flowers", build: "fat" },
							qunzi1: { clothes: "frock", top: "#46a4fb", trim: "#6b438b" },
							qunzi2: { wears: skirtOn },
							wazi_1: { shoes: "none", socks: "orange" },
							wazi_2: { shoes: "none" },
							xie_1: { shoes: "red" },
							xie_2: { shoes: "blue" },
							huazhuangpin_1: { face: "content" },
							huazhuangpin_2: { face: "tired" },
							bao_1: { holds: icon("handbag", 130) },
							bao_2: { holds: marketBag },
						},
					)
						.at(-28, -215)
						.scaled(1.42),
					1.1,
				),
				thing("dough", kneading).at(-150, -225).scaled(1.1).hidden(),
			],
			speaker: "nv_1",
			questions: [
				{
					hint: "选“麻花辫”，头发别下锅",
					asks: "他家开饺子馆，头发怎么弄？",
					choices: [
						{ look: portrait("woman-curly-hair", 150), plays: shock(), says: "一低头，饺子馅里全是头发。" },
						{
							look: combined(portrait("woman", 150), [plaits, 0, -48, 0.56]),
							plays: cheer(),
							says: "辫子一扎，干活利索！",
						},
					],
				},
				// What she puts on she needn't hold as well.
				{
					hint: "选“秋衣秋裤”，冷不着",
					asks: "听说他家冬天没暖气！",
					choices: [
						{ look: "running-shirt", plays: shock(), says: "小背心真美……阿嚏！" },
						{ look: longJohns, plays: cheer(), says: "秋衣扎进秋裤里，谁也别想冷到我。" },
					],
				},
				{
					hint: "选“花棉袄”，妈妈们最爱",
					asks: "外面再披点什么？",
					choices: [
						{ look: laceCoat, plays: shock(), says: "蕾丝外套全是洞。风说：你好呀。" },
						{ look: padded, plays: cheer(), says: "花棉袄！外婆压箱底的战袍。" },
					],
				},
				{
					hint: "选“大棉裙”，坐得下",
					asks: "要坐小板凳，下面穿什么？",
					choices: [
						{ look: shortSkirt, plays: shock(), says: "短裙配小板凳……站着吃吧。" },
						{ look: thick, plays: cheer(), says: "大棉裙，蹲得下，还能盖住小板凳！" },
					],
				},
				{
					hint: "选“新袜子”，没有洞",
					asks: "进门得脱鞋，穿哪双袜子？",
					choices: [
						{ look: "socks", says: "新袜子，十个脚趾都藏好了。" },
						{ look: holed, says: "大拇指先出来打了个招呼。" },
					],
				},
				{
					hint: "选“布鞋”，不打滑",
					asks: "厨房满地面粉，穿哪双鞋？",
					choices: [
						{ look: "high-heeled-shoe", plays: shock(), says: "高跟鞋踩面粉，一步一滑。" },
						{ look: "flat-shoe", plays: cheer(), says: "布鞋轻便，跑堂都行！" },
					],
				},
				{
					hint: "选“润唇膏”，热气蒸不花",
					asks: "锅里全是热气，怎么化妆？",
					choices: [
						{ look: "lipstick", says: "淡淡的，吃饺子也不掉色。" },
						{ look: eyeShadows(), says: "锅一开，我成熊猫了。" },
					],
				},
				{
					hint: "选“买菜包”，里面的大葱包饺子用得上",
					asks: "第一次上门，带点什么？",
					choices: [
						{ look: "handbag", says: "名牌包！装不下一个饺子。" },
						{ look: marketBag, says: "买菜包！里面的大葱，刚拔的！" },
					],
				},
			],
			voices: { nv_1: "woman", ma_ma: "oldWoman", gong_gong: "oldMan", nan_2: "man" },
			lines: {
				1: ["nv_1", "第一次去他家！穿什么好呢？"],
				5: ["nv_1", "他说：爸妈包饺子的，人很实在。"],
				7: ["nv_1", "就这样！敲门啦！"],
				6: ["ma_ma", "这身打扮，一看就会过日子！快进来！"],
				8: ["gong_gong", "正好，还差八百个饺子没包！"],
				403: ["ma_ma", "饺子馅里……怎么有头发？"],
				406: ["ma_ma", "大冬天，就穿个背心？"],
				409: ["ma_ma", "这外套，怎么全是洞？"],
				412: ["ma_ma", "穿短裙，小板凳怎么坐？"],
				416: ["ma_ma", "哟，大拇指也来做客？"],
				418: ["ma_ma", "地上有面粉！别滑……哎哟！"],
				422: ["ma_ma", "眼睛怎么黑了？没睡好？"],
				424: ["ma_ma", "这包……装得下饺子吗？"],
				4: ["ma_ma", "姑娘，要不……再回去换换？"],
				9: ["gong_gong", "饺子给你留着，换好了再来！"],
			},
		}),
	};
});
