/*
 * Makes a filter that samples the picture's alpha on five rings of 16 points and adds coloured
 * light where the picture itself is transparent. The innermost ring lies at a fifth of `blur` and
 * weighs 5, the outermost at the full `blur` and weighs 1. The weights add up to 240, and a sum of
 * 120 already gives full light.
 */
import { Color, defaultFilterVert, Filter, GlProgram } from 'pixi.js';

/** Adds up how much of the picture lies around a point, the near parts counting more. */
const fragment = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform vec4 uInputClamp;
uniform vec3 uColor;
uniform float uBlur;

void main() {
  vec4 own = texture(uTexture, vTextureCoord);
  float around = 0.0;
  float most = 0.0;
  for (float ring = 1.0; ring <= 5.0; ring++) {
    float weight = 6.0 - ring;
    for (float step = 0.0; step < 16.0; step++) {
      float angle = (step + 0.5 * ring) * 0.392699;
      vec2 at = vTextureCoord + vec2(cos(angle), sin(angle)) * uBlur * ring * 0.2 * uInputSize.zw;
      around += weight * texture(uTexture, clamp(at, uInputClamp.xy, uInputClamp.zw)).a;
      most += weight;
    }
  }
  float light = min(2.0 * around / most, 1.0) * (1.0 - own.a);
  finalColor = own + vec4(uColor * light, light);
}`;

/** A light around a node: for its `filters`. */
export function glowFilter(color: string | number, blur: number): Filter {
  // The padding equals the reach of the outermost ring; with less, the light would be cut off at
  // the edge. `slice` drops the alpha, as `uColor` takes three numbers.
  return new Filter({
    glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'glow' }),
    resources: {
      glow: {
        uColor: {
          value: new Float32Array(Color.shared.setValue(color).toArray().slice(0, 3)),
          type: 'vec3<f32>',
        },
        uBlur: { value: blur, type: 'f32' },
      },
    },
    padding: blur,
    resolution: 'inherit',
  });
}
