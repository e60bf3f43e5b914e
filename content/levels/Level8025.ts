/*
 * Describes a scene in which a photographer takes pictures of a ghost at night and has to choose
 * kind words for her. A few drawings are made first: her hair, the camera and the photos it
 * prints, one of them built from a portrait and the same hair. The returned object places them in
 * a studio and gives replyScene the dialogue. The ghost asks and the photographer replies unless a
 * line names another speaker, and the names nv_gui and nan link the figures to their voices, lines
 * and the object that can be dragged onto them.
 */
import type { Picture } from "../../engine";
import { Level8025 } from "../../game/subLevelCode8/Level8025";
import { adore, fly, keeping, kneel, nod, portrait, posing, shock, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { studio } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, longArm } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { shadowUnder } from "../scene/groundShadows";
import { motto } from "../scene/motto";
import { moods, person } from "../scene/people";
import { listening } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { veil } from "../scene/veil";

/**
 * The order of the things decides what covers what. Both prints come before the camera, so its
 * body hides their lower part and they seem to slide out of its top. They share one position,
 * start hidden and are tilted by 3 either way. The rooster's place at -318, 460 is just above the
 * board at -310, 388, so the two must be moved together.
 */
export default level(Level8025, () => {
	// Used by both halves of the strands, which meet at the point 84, 44. One shared value keeps
	// the parting from showing as a seam, and since the red-eyed photo reuses the strands, it
	// matches her there too.
	const HAIR = "#3a2b2b";
	/** Her hair hangs into her face, and she has no feet. */
	const strands = picture(
		"strands",
		160,
		220,
		() =>
			shape(
				"M84 44Q40 44 18 84Q4 140 24 218Q34 196 34 170Q42 200 56 212Q52 186 56 164Q64 178 72 182Q60 120 84 44z",
				HAIR,
			) + shape("M84 44Q122 46 140 84Q154 140 138 214Q130 196 130 172Q122 190 112 196Q122 120 84 44z", HAIR),
	);

	/** It looks at her, and he stays behind it. */
	const camera = picture(
		"studio camera from its side",
		250,
		290,
		() =>
			line("M112 130L52 284M112 130L176 284M112 130V286", "#3a3340", 13) +
			box(92, 112, 40, 30, "#2b2630", 6) +
			box(40, 30, 140, 92, "#5a5170", 14) +
			box(40, 30, 140, 24, "#7a7094", 12) +
			box(66, 12, 52, 24, "#3a3340", 8) +
			shape("M176 46H206L232 34V118L206 106H176z", "#3a3340") +
			oval(232, 76, 12, 42, "#8fd3f4") +
			oval(234, 66, 5, 16, "#ffffff") +
			box(18, 62, 26, 30, "#3a3340", 7) +
			disc(150, 86, 12, "#e0464f"),
	);

	/** What comes out of the camera. */
	const print = (shown: Picture) =>
		picture(
			{ name: `print of ${shown.name}`, flat: true },
			140,
			166,
			() => box(0, 0, 140, 166, "#ffffff", 8) + box(12, 12, 116, 116, "#8fd3f4", 4) + hang(shown, 70, 70),
		);
	// The order matters here: the hair is laid over the portrait at about half its size, and the
	// eyes come last because the strands would cover them. The picture is 100 square, so print can
	// hang it with its middle at 70, 70 and leave 8 free on each side of the blue field, which is
	// 116 wide.
	const redEyes = picture(
		"red eyes",
		100,
		100,
		() =>
			hang(portrait("woman", 112, { skin: "grey" }), 50, 54) +
			hang(strands, 50, 58, 0.52) +
			disc(38, 56, 9, "#ff2b2b") +
			disc(64, 56, 9, "#ff2b2b"),
	);

	// An ask may be one text or a list; plain texts in it belong to nv_gui, while a pair starting
	// with nan is his remark. A reply pairs the short choice with the full sentence. The last
	// round differs: its reply is a single plain text, and the hint sends the player to the
	// rooster, which starts hidden and accepts either figure as a target. The fifth round speaks
	// of a photo that shows a chair and the seventh of red eyes, which are the two prints above.
	// The five stars sit 92 apart around the middle of their group, from -184 to 184.
	return {
		row: {
			configId: 8025,
			levelName: "半夜拍照",
			title: "半夜来了位没有脚的客人\n嘴甜一点，别惹她！",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8025, {
			place: studio({ only: ["screen", "lights", "beams"] }),
			things: [
				motto("笑一个", "neon"),
				veil("mask", "#0e1130", 160).hidden(),
				thing("", board({ width: 150 })).at(-310, 388),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "tshirt", top: "sky" },
						{
							idle: posing(
								{ handL: [76, 186], handR: [134, 66], lean: 3, head: 4 },
								{ face: "scared", looks: "right" },
							),
							// The candle stays with him.
							say: keeping(talk(), { handL: [66, 110] }),
							// Before his chest: she would hide what he holds out.
							crows: posing(
								{ handL: [20, 66], handR: [8, 84], head: -4 },
								{ thing: icon("rooster", 150), face: "happy" },
							),
							faints: kneel({ face: "dazed" }),
						},
						{ candle: { holds: icon("candle", 110), holdsIn: "left" } },
					)
						.at(-222, -215)
						.scaled(1.28),
					1.08,
				),
				nearer(
					person(
						"nv_gui",
						"woman",
						{
							clothes: "gown",
							top: "white",
							trim: "#c9d6ee",
							hat: overHead(strands),
							legs: false,
							skin: "grey",
							bottom: "white",
						},
						{
							// One hand stays with her: it would lie on his face when he bends over his camera.
							idle: keeping(fly({ speed: 0.5 }), { handL: [92, 96] }),
							say: talk,
							...listening,
							right: nod({ length: 1.2, face: "calm" }),
							poses: adore({ length: 1.1 }),
							flees: shock,
						},
						moods("angry", "happy"),
					).at(230, -168),
					1.2,
				),
				// It comes out of the top of the camera, beside his chin when he bends over it.
				thing("print", print(icon("chair", 96)))
					.at(4, 44)
					.scaled(0.86)
					.turned(-3)
					.hidden(),
				thing("red", print(redEyes)).at(4, 44).scaled(0.86).turned(3).hidden(),
				shadowUnder(-34, -256, 130),
				thing("", camera).at(-24, -128).scaled(0.92),
				higher(
					group(
						"stars",
						[0, 1, 2, 3, 4].map((i) => thing("", icon("star", 84)).at((i - 2) * 92, 0)),
					)
						.at(-130, 520)
						.scaled(0.86)
						.hidden(),
					58,
				),
				grabber(longArm("#e8ecf7", "claws", "#ffffff")),
			],
			uses: { Darg: { look: icon("rooster", 120), at: [-318, 460], onto: ["nv_gui", "nan"], hidden: true } },
			voices: { nv_gui: "ghost", nan: "man" },
			asks: "nv_gui",
			replies: "nan",
			rounds: [
				{
					ask: ["我想……拍一张证件照……", ["nan", "好、好的……您怎么没有脚？"]],
					replies: [
						["您的脚呢？", "您是不是把脚忘在家里了？"],
						["飘着拍，显腿长", "没关系！飘着拍，显腿长！"],
						["拍半身，省一半钱", "正好拍半身，反正您也只有半身。"],
					],
					smile: "腿在哪儿呢",
				},
				{
					ask: ["我的脸……是不是太白了？", ["nan", "白得……都能当灯使了。"]],
					replies: [
						["这叫冷白皮", "这叫冷白皮！多少人羡慕！"],
						["像刚刷的墙", "像刚刷的墙，别靠，会掉粉。"],
						["多久没晒太阳了？", "您多久没晒太阳了？三百年？"],
					],
					smile: "粉底都省了",
				},
				{
					ask: ["头发……挡住脸了……要剪吗？", ["nan", "剪刀……我可不敢递给她。"]],
					replies: [
						["正好省得化妆", "挡着吧，正好省得化妆！"],
						["您先转过身来", "您先转过身来呀！……哦，这就是正面？"],
						["不剪，有神秘感", "千万别剪！这叫神秘感！"],
					],
					smile: "最好别掀开",
				},
				{
					ask: ["那我……笑一笑？嘻——", ["nan", "妈呀！嘴角都到耳朵了！"]],
					replies: [
						["您还是哭吧", "要不……您还是哭吧？"],
						["微微一笑最高级", "微微一笑就好，那才高级！"],
						["能再大一点吗", "再大一点！我看看后面的墙！"],
					],
					smile: "嘴角收一收",
				},
				{
					ask: ["咦？照片上……怎么没有我？", ["nan", "只拍到一把椅子……"]],
					replies: [
						["因为您不是人", "因为您……根本不是人啊！"],
						["相机害羞了", "您太美了，相机不敢看！"],
						["椅子挺上镜", "椅子拍得挺好，您要吗？"],
					],
					smile: "椅子很上镜",
				},
				{
					ask: ["灯……怎么全灭了？", "你是不是……怕我？", ["nan", "没、没怕！我天生爱抖！"]],
					replies: [
						["救命啊！", "救命啊——！妈——！"],
						["我出去修灯", "我出去修灯，明年回来！"],
						["暗一点有气氛", "暗一点才有气氛，像电影！"],
					],
					smile: "还省电",
				},
				{
					ask: "我的眼睛……拍成红的了……",
					replies: [
						["您昨晚没睡吧", "红成这样，昨晚又没睡吧？"],
						["像饿了三天的兔子", "像兔子！……饿了三天的那种。"],
						["闪光灯的错", "闪光灯的错！我马上给您修！"],
					],
					smile: "灯也认了",
				},
				{
					ask: ["拍得真好……我很满意……", "你……跟我一起走吧……"],
					replies: ["我、我还没下班……"],
					hint: "架子上的公鸡，拖给女鬼：天亮啦",
				},
			],
			lines: {
				11: ["nv_gui", "你……惹我……生气了……"],
				20: ["nv_gui", "忘了说……给你……五星好评……"],
				43: ["nv_gui", "鸡叫了？！糟了，末班车！"],
				44: ["nan", "走了！……等等，照片还没付钱！"],
				1001: effect("camera", "8025_flash"),
				1002: effect("chicken", "8025_rooster"),
				1003: effect("ghost", "8025_ghost"),
				1004: effect("camera", "8025_click"),
			},
		}),
	};
});
