package com.github.barteksc.pdfviewer;

import android.content.Context;
import android.os.ConditionVariable;
import android.util.AttributeSet;

/**
 * Closes a document only once its last page part is drawn: drawing from a closed one ends the app. It stands in the
 * viewer's package, which keeps its drawing thread to itself.
 */
public class PatientPDFView extends PDFView {
  public PatientPDFView(Context context, AttributeSet attributes) {
    super(context, attributes);
  }

  @Override
  public void recycle() {
    RenderingHandler drawing = renderingHandler;
    if (drawing != null) {
      // An animation that ends now would ask for more.
      renderingHandler = null;
      drawing.stop();
      drawing.removeMessages(RenderingHandler.MSG_RENDER_TASK);
      ConditionVariable done = new ConditionVariable();
      if (drawing.post(done::open)) done.block();
    }
    super.recycle();
  }
}
